namespace Korvan.Game;

/// <summary>The burst of a totem, which afflicts and hurts the enemies that it touches. Boss hands are spared.</summary>
public sealed class _Sc_TotemCollider : Component
{
    private const float FreezeSeconds = 5;

    public float dotDamages;
    public float dotDuration;
    public float stunDuration;
    public IReadOnlyList<Color> colorList = [];

    private _Sc_Totem totem = null!;

    public void manualStart(TotemAffliction type)
    {
        totem = Entity.Parent!.Require<_Sc_Totem>();
        Require<SpriteRenderer>().Color = colorList[(int)type];
        _Sc_screenShakeTween.instance.Shake(0.1f, 1);
        totem.PlayVersion(EffectTags.TotemLiberation);
        RunAfter(0.2f, End);
    }

    public int getBleed() => totem.drawn == TotemAffliction.Bleed ? 1 : 0;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!AbilityHits.IsHurtBox(other) || other.Entity.Tag == Tags.HandBox)
            return;
        Log.Info("Totem_ Collide");
        if (AbilityHits.HealthOf(other) is not { } health)
            return;
        Log.Info("Totem_ hasHp");
        Afflict(health, health.Get<_Sc_EnemyState>());
        health.DealDamage(
            Hit.Plain(totem.baseDamage * (totem.drawn == TotemAffliction.Explo ? 2 : 1)) with
            {
                isDot = totem.drawn == TotemAffliction.Dot,
                dotDamages = dotDamages,
                dotDuration = dotDuration,
                isStun = totem.drawn == TotemAffliction.Stun,
                stunTime = stunDuration,
                sharpDamages = getBleed(),
            }
        );
    }

    private void Afflict(_Sc_CharaHealthOpti health, _Sc_EnemyState? state)
    {
        switch (totem.drawn)
        {
            case TotemAffliction.Charm when state is { isCharmed: false }:
                state.setAsCharmed(noTimer: false);
                break;
            case TotemAffliction.Stun:
                health.StunUnlessCharmed(stunDuration);
                break;
            case TotemAffliction.Gel:
                // Bosses too, which other weapons' slows spare.
                state?.setIsSlowed(1, FreezeSeconds, fromZone: false);
                break;
            case TotemAffliction.Elec:
                health.Electrochoc();
                break;
        }
    }

    private void End()
    {
        Entity.Active = false;
        Entity.SetParent(null);
    }
}
