namespace Korvan.Game;

/// <summary>Whether an enemy is stunned, with the icon and effect that show it. Its tree decides what a stun means.</summary>
public sealed class _Sc_StunState : Component
{
    private const float LargeEffectScale = 2;

    public bool canBeStunned = true;
    public bool isboss;
    public bool isObject;

    /// <summary>Large enough for a double-sized effect.</summary>
    public bool isZodavido;
    public bool isStun;

    /// <summary>Held in a stun that no timer ends.</summary>
    public bool inMechanicalStun;

    /// <summary>The length that the last stun asked for.</summary>
    public float stunTime;

    private _Sc_enemyHealthBar? _sc_enmHealthBar;
    private bool hasParticleActive;
    private Entity? stunFx;
    private Action? wearOff;

    /// <summary>Every stun has its own timer, and the first to run out ends them all.</summary>
    public void StunFunction(float StunTime, bool permaStun, bool useFx)
    {
        if (!canBeStunned)
            return;
        inMechanicalStun |= permaStun;
        isStun = true;
        stunTime = StunTime;
        if (useFx)
            Show();
        if (!permaStun)
            RunAfter(StunTime, wearOff ??= WearOff);
    }

    /// <summary>Ends any stun at once.</summary>
    public void pullOutOfStun()
    {
        inMechanicalStun = false;
        if (!isStun)
            return;
        WearOff();
        if (stunFx != null && stunFx.Parent == Entity)
            stunFx.Get<_Sc_ParticleManager>()?.endLifeTimeNow();
    }

    protected override void OnCreated() =>
        _sc_enmHealthBar = Entity
            .Find(isObject ? PropLayout.HealthBar : EnemyLayout.HealthBar)
            ?.Get<_Sc_enemyHealthBar>();

    private void Show()
    {
        _sc_enmHealthBar?.setStunStatus(true);
        if (isboss || hasParticleActive)
            return;
        hasParticleActive = true;
        stunFx = Effects.PlayOn(EffectTags.StunEnemyFx, Entity);
        if (isZodavido)
            stunFx?.LocalScale *= LargeEffectScale;
    }

    private void WearOff()
    {
        _sc_enmHealthBar?.setStunStatus(false);
        isStun = hasParticleActive = false;
    }
}
