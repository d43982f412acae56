namespace Korvan.Game;

/// <summary>The room of cursed items, of which only one can be taken.</summary>
public sealed class _Sc_salleSpe_S101 : Component
{
    private static readonly Wait impactWFS = Wait.Seconds(1.75f);
    private static readonly Wait screenShakeWFS = Wait.Seconds(0.35f);
    private static readonly Wait screenShakeWFS2 = Wait.Seconds(1.1f);

    public Entity soclesParent = null!;
    public _Sc_audioEvent? coruptionSound;

    private List<_Sc_salleSpe_S101_ObjectSpawner> spawnerScripts = [];

    private List<_Sc_salleSpe_S101_ldoSocleAnim> _sc_salleSpeSocleAnimList =>
        soclesParent.GetAllInChildren<_Sc_salleSpe_S101_ldoSocleAnim>();

    public void launchSpawn()
    {
        spawnerScripts = Entity.GetAllInChildren<_Sc_salleSpe_S101_ObjectSpawner>();
        spawnerScripts.ForEach(spawner => spawner.launchSpawn());
    }

    /// <summary>Curses the items that were not chosen, and takes every spawner away.</summary>
    public void destroySpawners(Entity transformPickedUp)
    {
        coruptionSound.PlayAt(Position);
        _sc_salleSpeSocleAnimList.ForEach(pedestal => pedestal.setActivationAnim());
        Run(Trembling());
        foreach (var spawner in spawnerScripts)
        {
            if (spawner.Entity == transformPickedUp)
                spawner.keptScenery.ForEach(scenery => scenery.SetParent(Entity));
            else
                Curse(spawner.Position);
            spawner.Entity.Destroy();
        }
        spawnerScripts.Clear();
    }

    private static IEnumerator<Wait> Trembling()
    {
        Quake.Shake(0.25f, 5);
        yield return screenShakeWFS;
        Quake.Shake(2, 1);
        yield return screenShakeWFS2;
        Quake.Shake(1, 3.5f);
    }

    private void Curse(Vector2 place)
    {
        Effects.Play(EffectTags.CursedObjectFxPickUp, place);
        RunAfter(impactWFS, () => Effects.Play(EffectTags.DeathGroundImpact, place));
    }
}
