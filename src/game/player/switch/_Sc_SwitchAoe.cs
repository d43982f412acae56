namespace Korvan.Game;

/// <summary>Releases the burst around the player, which energy passives make hurt (E007), poison (E008) and stun (E009).</summary>
public sealed class _Sc_SwitchAoe : Component
{
    public float dotDamage = 5;
    public float dotDuration = 10;
    public float stunTime = 3;
    public float burstPassiveDamage = 50;

    /// <summary>What <see cref="CreateAoe"/> builds its variants from.</summary>
    public Template aoePrefab = null!;
    public List<AoeEffectAndVariables> aoeList = [];

    // Stand-ins for the three passives.
    public bool debugViolent;
    public bool debugPoison;
    public bool debugStun;

    private bool dealDamage;
    private float damage;
    private bool canDot;
    private bool canStun;

    internal bool IsViolent => debugViolent || Passive.Has(Passive.E007);

    internal bool IsPoisonous => debugPoison || Passive.Has(Passive.E008);

    internal bool IsStunning => debugStun || Passive.Has(Passive.E009);

    /// <summary>Releases the area alone, at the player. A shot's (<paramref name="isAbility"/>) is small.</summary>
    public void InstantiateAoe(bool isAbility)
    {
        if (IsViolent)
            (dealDamage, damage) = (true, burstPassiveDamage);
        canDot |= IsPoisonous;
        canStun |= IsStunning;

        if (Effects.Place<_Sc_AoeStats>(EffectTags.AoEObject, Position, Entity.Angle) is { } area)
        {
            (area.dealDamages, area.damages) = (dealDamage, damage);
            (area.isDot, area.dotDamages, area.dotDuration) = (canDot, dotDamage, dotDuration);
            (area.isStun, area.stuntime) = (canStun, stunTime);
            area.Entity[_Sc_AoeStats.Circle].Require<_Sc_AoeEffect>().manualStart(useSmallSize: isAbility);
        }
        if (canStun)
            Effects.Play(EffectTags.StunBurstFx, Position);
        if (dealDamage)
            Effects.Play(EffectTags.ViolentBurstFx, Position);
        if (canDot)
            Effects.Play(EffectTags.PoisonBurstFx, Position);
    }

    /// <summary>Releases an area at the player as an entry of <see cref="aoeList"/> describes it, whatever the passives.</summary>
    public void CreateAoe(int typeID)
    {
        var variant = aoeList[typeID];
        var area = aoePrefab.Spawn(Position).Require<_Sc_AoeStats>();
        area.Entity.LocalScale = new(variant._scaleX, variant._scaleY);
        variant.CopyTo(area);
        area.Entity[_Sc_AoeStats.Circle].Require<_Sc_AoeEffect>().manualStart(useSmallSize: false);
        RunAfter(area.lifetime, () => area.Entity.Destroy());
    }

    public void resetProperties() => dealDamage = canDot = canStun = false;

    /// <summary>The whole burst: the area, the ring, which follows <paramref name="parent"/>, and the distortion.</summary>
    /// <returns>The ring, if its pool had one.</returns>
    internal Entity? Burst(Vector2 origin, Entity parent, float distortionDelay)
    {
        InstantiateAoe(isAbility: false);
        var ring = Effects.Place(EffectTags.SwitchBurst, origin, 0, parent);
        ring?.Get<_Sc_BurstLaunchEffect>()?.manualStart(fromPassive: false);
        Entity.Find(PlayerLayout.BurstEffect)?.Get<_Sc_burstEffect>()?.LaunchDistortionEffect(distortionDelay);
        return ring;
    }
}
