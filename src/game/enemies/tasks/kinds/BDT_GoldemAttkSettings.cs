namespace Korvan.Game;

/// <summary>Releases or resets what a golem has absorbed, or turns it into a count of lasers.</summary>
public sealed class BDT_GoldemAttkSettings : AiAction
{
    public _Sc_GolemAttacksCounter? _golemAttk;
    public bool attack;
    public bool reset;
    public _Sc_GolemAttacksCounter? _golemCounter;
    public bool countLaser;
    public Shared<int> laserToShoot = 0;

    protected override void Act()
    {
        if (attack)
            _golemAttk?.releaseAttks();
        if (reset)
            _golemAttk?.resetAttks();
        if (countLaser && _golemCounter != null)
            laserToShoot.Value = _golemCounter.getLaserHit();
    }
}
