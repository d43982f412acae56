/*
 * Runs the mages' part in the summoning as one timed sequence: their rigs are switched on, the
 * spawn effect plays after startUpRay, and their entities are hidden once the ray and the
 * explosion are over. With the default values that is 0.5 + 2 + 0.1 = 2.6 seconds after
 * manualStart.
 */
namespace Korvan.Game;

/// <summary>The three mages who summon Vored, and are consumed by it.</summary>
public sealed class _Sc_DharuMageManager : Component
{
    public float startUpRay = 0.5f;
    public float rayLifeTime = 2;
    public float exploLifetime = 0.1f;
    public Rig mage1 = null!;
    public Rig mage2 = null!;
    public Rig mage3 = null!;
    public Entity spawnFxAnchor = null!;

    public void manualStart() => Run(Summon());

    /// <summary>
    /// Only the entities come back here; the rigs' Enabled is left as it is.
    /// </summary>
    public void resetMages() => ShowMages(true);

    private IEnumerator<Wait> Summon()
    {
        mage1.Enabled = mage2.Enabled = mage3.Enabled = true;
        yield return Wait.Seconds(startUpRay);
        Effects.Play(EffectTags.VoredSpawnFx, spawnFxAnchor.Position);
        yield return Wait.Seconds(rayLifeTime + exploLifetime);
        ShowMages(false);
    }

    private void ShowMages(bool shown) => mage1.Entity.Active = mage2.Entity.Active = mage3.Entity.Active = shown;
}
