namespace Korvan.Game;

/// <summary>The room of cursed items, of which only one can be taken.</summary>
public sealed class _Sc_salleSpe_S101 : Component
{
    private const float ImpactDelay = 1.75f;

    public Entity soclesParent = null!;
    public _Sc_audioEvent? coruptionSound;

    private List<_Sc_salleSpe_S101_ObjectSpawner> spawnerScripts = [];

    public void launchSpawn()
    {
        spawnerScripts = Entity.GetAllInChildren<_Sc_salleSpe_S101_ObjectSpawner>();
        spawnerScripts.ForEach(spawner => spawner.launchSpawn());
    }

    /// <summary>Curses the items that were not chosen, and takes every spawner away.</summary>
    public void destroySpawners(Entity transformPickedUp)
    {
        coruptionSound.PlayAt(Position);
        foreach (var pedestal in soclesParent.Children)
            pedestal.Require<_Sc_salleSpe_S101_ldoSocleAnim>().setActivationAnim();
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
        yield return Wait.Seconds(0.35f);
        Quake.Shake(2, 1);
        yield return Wait.Seconds(1.1f);
        Quake.Shake(1, 3.5f);
    }

    private void Curse(Vector2 place)
    {
        Effects.Play(EffectTags.CursedObjectFxPickUp, place);
        RunAfter(ImpactDelay, () => Effects.Play(EffectTags.DeathGroundImpact, place));
    }
}
