namespace Korvan.Game;

/// <summary>Notes the enemy shots that enter its field and, when that closes, turns them into energy for the Korvan.</summary>
public sealed class _Sc_PsymExtractor : Component
{
    public float startUpTime;
    public float activeTime;
    public float recoveryTime;

    public float psymToGive;

    private float gainPerTarget;

    // Captured shots fly on, and may end and be fired anew, so each is kept with the flight in which it was caught.
    private readonly List<(_Sc_pistolBullet Shot, int Flight)> bullets = [];

    private static _Sc_energieRobot Gauge => Sc_Cerveau.instance._sc_energieRobot;

    private static bool HasRoomForEnergy => _Sc_energieRobot.currentEnergy < Gauge.maxEnergy;

    public void manualStart(float gain)
    {
        (gainPerTarget, psymToGive) = (gain, 0);
        bullets.Clear();
        SetOpen(false);
        StopAll();
        Run(Live());
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (
            !other.IsEnemyShot(out _)
            || other.OnParent<_Sc_pistolBullet>() is not { } shot
            || bullets.Contains((shot, shot.Flight))
        )
            return;
        if (HasRoomForEnergy)
            psymToGive += gainPerTarget;
        bullets.Add((shot, shot.Flight));
    }

    private void SetOpen(bool isOpen) => Entity[0].Active = Require<CircleCollider>().Enabled = isOpen;

    private IEnumerator<Wait> Live()
    {
        Effects.Play(EffectTags.PsymExtractionFx, Position);
        yield return Wait.Seconds(startUpTime);
        SetOpen(true);
        yield return Wait.Seconds(activeTime);
        SetOpen(false);
        if (psymToGive > 0 && HasRoomForEnergy)
            Gauge.Award(psymToGive);
        foreach (var (shot, flight) in bullets)
        {
            if (shot != null && shot.Entity.Active && shot.Flight == flight)
                Extract(shot);
        }
        yield return Wait.Seconds(recoveryTime);
        Effects.Play(EffectTags.TeslaEndFx, Position);
        Entity.Active = false;
    }

    private static void Extract(_Sc_pistolBullet shot)
    {
        shot.noDeathFx = true;
        shot.Entity[ShotLayout.Trigger].Require<_Sc_bulletTriggerEnemy>().DestroyBullet();
        Effects.Play(EffectTags.ProjExtractionFx, shot.Position);
    }
}
