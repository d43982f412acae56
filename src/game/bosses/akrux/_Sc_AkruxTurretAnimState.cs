namespace Korvan.Game;

/// <summary>Plays a turret's animations on a timetable, which must last as long as the turret's own.</summary>
public sealed class _Sc_AkruxTurretAnimState() : BossDriver("spawn", "idle", "active", "death")
{
    public float startUp;
    public float idleTime;
    public float activeTime;
    public float breakTime;
    public float deathTime;

    protected override bool ClearsOnUnknownState => true;

    public void manualStart() => Run(turretCorou());

    public void setAnimatorParameter() => setanimator();

    public override void setanimator()
    {
        base.setanimator();
        if (State == NumberOf("spawn"))
            Entity[AkruxTurretLayout.Skeleton].ShowSkeleton(true);
    }

    public void desactivate() => Entity[AkruxTurretLayout.Skeleton].ShowSkeleton(false);

    private IEnumerator<Wait> turretCorou()
    {
        setState("spawn");
        yield return Wait.Seconds(startUp);
        _Sc_screenShakeTween.instance.Shake(0.15f, 0.8f, vibrato: 10, fadeOUt: false);
        setState("idle");
        yield return Wait.Seconds(idleTime);
        setState("active");
        yield return Wait.Seconds(activeTime);
        setState("idle");
        yield return Wait.Seconds(breakTime);
        setState("death");
        yield return Wait.Seconds(deathTime);
        desactivate();
    }
}
