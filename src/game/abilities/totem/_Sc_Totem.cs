namespace Korvan.Game;

/// <summary>Draws an affliction by weight, charges, and releases it on the enemies around.</summary>
public sealed class _Sc_Totem : Component
{
    /// <summary>An entry for each <see cref="TotemAffliction"/>. The roll starts at 1, which skips as much of the first weight.</summary>
    public readonly List<Affliction> afflictionTable =
    [
        .. Enum.GetNames<TotemAffliction>().Select(name => new Affliction(name)),
    ];
    public _Sc_simpleAudioEvent? totemChargeSound;
    public _Sc_simpleAudioEvent? totemExploSound;

    public float baseDamage;
    public TotemAffliction drawn;

    private float releaseDelay;

    public void setStats(float releaseSent, float baseDamageSent, params ReadOnlySpan<float> weights)
    {
        (releaseDelay, baseDamage) = (releaseSent, baseDamageSent);
        for (int type = 0; type < weights.Length; type++)
            afflictionTable[type].weight = weights[type];
    }

    public void Activation()
    {
        StopAll();
        totemChargeSound.PlayFlat();
        float roll = Rng.Rules.Range(1, afflictionTable.Sum(entry => entry.weight));
        float totalWeight = 0;
        int type = afflictionTable.FindIndex(entry => (totalWeight += entry.weight) >= roll);
        if (type < 0)
            Entity.Active = false;
        else
            pickAffliction((TotemAffliction)type);
    }

    public void pickAffliction(TotemAffliction type)
    {
        drawn = type;
        if (App.IsDeveloper)
            Log.Info("Totem_ " + afflictionTable[(int)type].afflictionName);
        Run(delayRelease());
    }

    /// <summary>Plays the version of an effect that belongs to the drawn affliction.</summary>
    public void PlayVersion(string effect, Entity? parent = null) =>
        Effects.Play(effect, Position, parent: parent)?.Get<_Sc_FxVersion>()?.activation((int)drawn);

    private IEnumerator<Wait> delayRelease()
    {
        var visu = Entity[0].Require<_Sc_TotemAnimator>();
        visu.setState(_Sc_TotemAnimator.Spawn);
        yield return Wait.Seconds(0.1f);
        _Sc_screenShakeTween.instance.Shake(0.1f, 0.7f);
        visu.setState(_Sc_TotemAnimator.Charging);
        PlayVersion(EffectTags.TotemEyesFx, Entity);
        PlayVersion(EffectTags.TotemstartFx, Entity);
        yield return Wait.Seconds(releaseDelay);
        totemExploSound.PlayFlat();
        Effects.Place<_Sc_TotemCollider>(EffectTags.TotemhitPrefab, Position, parent: Entity)?.manualStart(drawn);
        yield return Wait.Seconds(1);
        Effects.Play(EffectTags.TotemDeath, Position);
        _Sc_screenShakeTween.instance.Shake(0.1f, 0.5f);
        yield return Wait.Seconds(0.075f);
        Entity.Active = false;
    }

    /// <summary>One of the things that a totem may release, and its relative chance.</summary>
    public sealed class Affliction(string name)
    {
        public readonly string afflictionName = name;
        public float weight = 1;
    }
}
