namespace Korvan.Game;

/// <summary>Opens an electric area on every enemy of the room. The area brings its own damage.</summary>
public sealed class _Sc_foudreLaunch : Component
{
    /// <summary>How long before it strikes the area is moved to where its enemy is by then.</summary>
    private const float CatchUpTime = 0.05f;

    public float damage;
    public float delay;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        var currentRoom = Sc_Cerveau.instance.lastTriggerSalleEnnmies;
        RunAfter(0.8f, () => _Sc_screenShakeTween.instance.Shake(0.25f, 4.5f, 20, 50));
        RunAfter(0.2f, () => Strike(currentRoom));
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
        Effects.Play(EffectTags.FoudreCtstartFx, Position, parent: Entity.Parent);
    }

    private void Strike(_Sc_TriggerSalleEnemies? room)
    {
        foreach (var enemy in AbilityHits.ActiveEnemies(room))
        {
            var area = Effects
                .Play(EffectTags.ElectrochocArea, enemy.Position, Entity.Angle)
                ?.GetInChildren<_Sc_ElectrochocArea>();
            if (area == null)
                continue;
            area.manualStart(spared: null, delayedSent: false, fromPassive: false);
            // A charge crosses half a room while the lightning builds up.
            RunAfter(area.startUp - CatchUpTime, () => CatchUp(area.Entity, enemy));
        }
    }

    private static void CatchUp(Entity area, Entity enemy)
    {
        if (enemy != null && enemy.ActiveInScene)
            area.Position = enemy.Position;
    }
}
