namespace Korvan.Game;

/// <summary>The stone hand, which trades a heart for an item as often as the pilot dares.</summary>
public sealed class _Sc_interact_S103 : SetPiece
{
    private static readonly Wait destroyHeartWFS = Wait.Seconds(1);
    private static readonly Wait loseHealthWFS = Wait.Seconds(0.05f);
    private static readonly Wait spawnObjFXWFS = Wait.Seconds(0.5f);
    private static readonly Wait spawnObjWFS = Wait.Seconds(1);
    private static readonly Wait interactWFS = Wait.Seconds(0.5f);

    public _Sc_spawnObject_S103 _sc_spawnObjectS103 = null!;
    public _Sc_ldoHandAnim_S103 _sc_ldoHandAnim = null!;
    public Entity handFxSpawnPoint = null!;

    /// <summary>The item of the last use.</summary>
    public Entity? previousObj;

    public override void Interact()
    {
        if (ThePlayer.Hub._sc_piloteHealth.CurrentHealth <= 0 || !TryBeginUse())
            return;
        RemovePreviousItem();
        Run(launchLoseHealth());
    }

    private void RemovePreviousItem()
    {
        var item = previousObj;
        previousObj = null;

        // An object that its pool has handed out again no longer lies under the spawner.
        if (item == null || !item.ActiveInScene || !item.IsWithin(_sc_spawnObjectS103.Entity))
            return;
        Effects.Play(EffectTags.PickUpFx, item.Position);
        Loot.Remove(item);
    }

    private IEnumerator<Wait> launchLoseHealth()
    {
        Quake.Shake(1, 0.5f);
        _sc_ldoHandAnim.launchClose();
        yield return destroyHeartWFS;
        Effects.Play(EffectTags.S103DestroyHeartFx, handFxSpawnPoint.Position);
        yield return loseHealthWFS;
        ThePlayer.Hub._sc_piloteHealth.DealDamage(new PilotHit { onlyHealthDamage = true, goesThroughDash = true });
        Quake.Shake(0.2f, 7);
        yield return spawnObjFXWFS;
        Effects.Play(EffectTags.S103startPickUpFx, _sc_spawnObjectS103.Position);
        yield return spawnObjWFS;
        _sc_spawnObjectS103.launchSpawn(fromShop: true);
        Quake.Shake(0.1f, 10);
        yield return interactWFS;
        EndUse();
    }
}
