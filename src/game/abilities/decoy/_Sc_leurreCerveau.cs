namespace Korvan.Game;

/// <summary>A decoy's life: it opens its lure zone, lasts a fixed time, and may go out with a bang.</summary>
public sealed class _Sc_leurreCerveau : Explosive
{
    /// <summary>Ends the decoy at the next frame.</summary>
    public bool toggleDestroy;

    private bool isContinuous;
    private bool isGluttony;
    private float startUpColl;
    private float leurreLifetime;
    private float colLifeTime;

    private ExplosionStats blast;
    private ExplosionAfflictions afflictions;

    private Entity LureZone => Entity[1];

    public void setStats(_Sc_leurreLaunch tuning)
    {
        (isContinuous, isGluttony) = (tuning.isContinuous, tuning.isGluttony);
        (startUpColl, leurreLifetime, colLifeTime) = (tuning.startUpColl, tuning.leurreLifetime, tuning.colLifeTime);
        blast = Blast(tuning.damage, tuning.canPushback, tuning.pushbackForce);
        afflictions = Inflicting(tuning.canStun, tuning.stunTime, tuning.canDot, tuning.dotDamage, tuning.dotTime);
    }

    public void Launchdeath()
    {
        if (isGluttony)
            ActivateExplosion(Entity);
        Effects.Play(EffectTags.TeslaEndFx, Position);
        Entity.Destroy();
    }

    public void ActivateExplosion(Entity spawn) => Explode(spawn, blast, afflictions);

    protected override void OnStart()
    {
        RunAfter(leurreLifetime, Launchdeath);
        Run(Lure());
    }

    protected override void OnFrame()
    {
        if (toggleDestroy)
            Launchdeath();
    }

    private IEnumerator<Wait> Lure()
    {
        yield return Wait.Seconds(startUpColl);
        LureZone.Active = true;
        if (!isContinuous)
            RunAfter(colLifeTime, () => LureZone.Active = false);
    }
}
