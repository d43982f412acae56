namespace Korvan.Game;

/// <summary>Offers an item whose taking starts the room's fight, and a second one for winning it unhurt.</summary>
public sealed class _Sc_spawnObject_S104 : ItemSpawner<_Sc_objectSpawned_S104>
{
    private static readonly Wait startRoomShakeWFS = Wait.Seconds(0.25f);
    private static readonly Wait SpawnObjectPerfectShakeWFS = Wait.Seconds(0.75f);

    public _Sc_TriggerSalleEnemies _sc_triggerSalleEnemiesS104 = null!;
    public _Sc_audioEvent? coruptionSound;

    public void launchSpawn() => DrawAndDrop(Wait.Frame);

    public void startRoomFeedback()
    {
        Quake.Shake(0.25f, 3);
        coruptionSound.PlayAt(Position);
        Effects.Play(EffectTags.S104StartFightFx, Position);
        RunAfter(startRoomShakeWFS, () => Quake.Shake(1, 1.5f));
    }

    public void checkEndFight(bool isPerfect)
    {
        if (isPerfect)
            perfectObjectFeedback();
    }

    public void perfectObjectFeedback() => Run(GivingBonus());

    /// <summary>A kind that cannot be had gives a chip.</summary>
    public override void spawnItem(Template? template, Entity spawnPoint, _Sc_objectSpawned_S104 entry, string itemName)
    {
        if (
            template == null
            || (Place(itemName, spawnPoint) ?? Place(EffectTags.PucePickUp, spawnPoint)) is not { } item
        )
            return;
        item.Get<_Sc_puceObject>()?.setFromSpawner();
        entry.setSpawnedObj(_sc_triggerSalleEnemiesS104);
    }

    private IEnumerator<Wait> GivingBonus()
    {
        yield return startRoomShakeWFS;
        Quake.Shake(0.75f, 1.5f);
        Effects.Play(EffectTags.S104SpawnPerfectObj, Position);
        yield return SpawnObjectPerfectShakeWFS;
        Quake.Shake(0.25f, 8);
        launchSpawn();
    }
}
