namespace Korvan.Game;

/// <summary>A pooled area attack: harmless while it winds up, then hurtful for a while.</summary>
public sealed class _Sc_EnemyAttackHitBox : Component, IEnemyHazard
{
    public bool corrupted;
    public float startUp;
    public float lifeTime;
    public bool isHoming;
    public bool isPooled = true;
    public bool selfDesacvtivate = true;
    public bool isMaghTail;

    /// <summary>Shown during the wind-up.</summary>
    public Entity? debugStartUp;

    /// <summary>Shown while it hurts.</summary>
    public Entity? debugActive;

    public string fx = Effects.None;
    public float fxDelay;
    public Vector2 positionOffset;

    /// <summary>The effect's delay counts from the start of the wind-up.</summary>
    public bool earlyFx;
    public bool attachFx;

    public bool hasScreenShake = true;
    public int repetitions = 1;
    public float shakeStrenght = 1;
    public float shakeDuration = 1;
    public float shakeInterval = 1;
    public int shakeVibra = 1;
    public float shakeRandom = 1;
    public _Sc_simpleAudioEvent? attkSound;

    private _Sc_CharaHealthOpti? _sourceEnm;
    private Entity? target;
    private Entity? spawnedFx;

    public _Sc_CharaHealthOpti? Attacker => _sourceEnm;

    public void manualStart(_Sc_CharaHealthOpti? source, Entity? targetSent, bool isLast)
    {
        if (isMaghTail)
            Require<_Sc_VirivavoTailSurge>().manualStart(isLast);
        (_sourceEnm, target) = (source, targetSent);
        Run(Strike());
    }

    /// <summary>Takes away every strike that is marked or under way, the enemies' torpedoes and grenades too.</summary>
    public static void CallOffAll()
    {
        foreach (var strike in Scene.All<_Sc_EnemyAttackHitBox>())
            strike.CallOff();
        foreach (var torpedo in Scene.All<_Sc_torpedo>())
            torpedo.Entity.Active = !torpedo.isEnm;
        foreach (var grenade in Scene.All<_Sc_grenade>())
            grenade.Entity.Active = !grenade.canDamagePlayerSource;
    }

    protected override void OnTriggerEnter(Collider other) => this.HurtPilot(other, new() { isDot = corrupted });

    private IEnumerator<Wait> Strike()
    {
        // A box that was switched off in mid-strike must not hurt during its next wind-up.
        SetHurting(false);
        Show(debugStartUp, true);
        if (earlyFx)
            Run(PlayEffect());
        if (isHoming)
            Require<_Sc_ObjectHoming>().manualStart(target);
        yield return Wait.Seconds(startUp);

        if (isHoming)
            Require<_Sc_ObjectHoming>().manualStop();
        Show(debugStartUp, false);
        SetHurting(true);
        if (hasScreenShake)
            Run(Rumble());
        if (!earlyFx)
            Run(PlayEffect());
        yield return Wait.Seconds(lifeTime);

        if (attachFx && spawnedFx != null && spawnedFx.Parent == Entity)
            spawnedFx.SetParent(null);
        SetHurting(false);
        if (isPooled && selfDesacvtivate)
            Entity.Active = false;
    }

    private void CallOff()
    {
        StopAll();
        Show(debugStartUp, shown: false);
        SetHurting(false);
        Entity.Active = !isPooled;
    }

    private void SetHurting(bool hurting)
    {
        Show(debugActive, hurting);
        Require<Collider>().Enabled = hurting;
    }

    private static void Show(Entity? marker, bool shown)
    {
        if (marker != null)
            marker.Active = shown;
    }

    private IEnumerator<Wait> PlayEffect()
    {
        if (!Effects.IsNamed(fx))
            yield break;
        yield return Wait.Seconds(fxDelay);
        if (Effects.Play(fx, Position + positionOffset, parent: attachFx ? Entity : null) is not { } effect)
            yield break;
        spawnedFx = effect;
        foreach (var child in effect.Children)
            child.Get<_Sc_ParticleManager>()?.manualStart();
    }

    private IEnumerator<Wait> Rumble()
    {
        int currentRep = 0;
        do
        {
            attkSound.PlayAt(Position);
            yield return Wait.Seconds(shakeInterval);
            _Sc_screenShakeTween.instance.Shake(shakeDuration, shakeStrenght, shakeVibra, shakeRandom);
            attkSound.PlayAt(Position);
            yield return Wait.Seconds(shakeDuration);
            attkSound.PlayAt(Position);
        } while (++currentRep < repetitions);
    }
}
