namespace Korvan.Game;

/// <summary>The trial for a legendary item, which adds the last wave to every room of the dungeon.</summary>
public sealed class _Sc_interactS303 : Trial
{
    /// <summary>Where the chest opens.</summary>
    public Entity fxParent2 = null!;
    public _Sc_audioEvent? startSound;
    public _Sc_audioEvent? endSound;

    public override void reward() => Run(rewardCorou());

    public void spawnReward()
    {
        string kind = Rng.Rules.Pick(Loot.Gear);
        var place = rewardSpawnPoints[0].Position;
        if (kind == EffectTags.WeaponPickUpObject)
            Loot.Place(kind, place, Rarity.Legendary)?.Get<_Sc_pickUpMovement>()?.chestMovement(new(0, -2));
        else
            Loot.Drop(kind, place, Rarity.Legendary);
        spawnSound.PlayAt(Position);
    }

    protected override IEnumerator<Wait> activationCorou()
    {
        startSound.PlayAt(Position);
        Quake.Rumble(1.5f, 0.75f);
        PlayEffect(EffectTags.S303Fx);
        yield return Wait.Seconds(1.75f);
        Quake.Rumble(0.5f, 1.25f);
        foreach (var room in Scene.All<_Sc_TriggerSalleEnemies>())
            room.S303activated = true;
        triggerSalle?.startFight();
    }

    private IEnumerator<Wait> rewardCorou()
    {
        endSound.PlayAt(Position);
        Quake.Rumble(1.5f, 0.75f);
        PlayEffect(EffectTags.S303EndFx);
        yield return Wait.Seconds(1.25f);
        ldoAnimator.SetOnly("activation", "activation", "end");
        yield return Wait.Seconds(0.85f);
        Effects.Play(EffectTags.ChestOpenFx, fxParent2.Position);
        ldoAnimator.SetOnly("end", "activation", "end");
        spawnReward();
    }
}
