namespace Korvan.Game;

/// <summary>One weapon of Vored's rain. While it is planted it can be shot to pieces, for energy.</summary>
public sealed class _Sc_VoredFallenWeapon : FallingWeapon
{
    public float startUp = 2;

    /// <summary>Seconds for which it stays planted.</summary>
    public float lifeTime = 2;
    public int minRemain = 1;

    /// <summary>One more than the most remains that it leaves.</summary>
    public int maxRemain = 5;
    public _Sc_audioEvent? spawnSound;

    public int psymParticlesNumber = 3;

    protected override Entity Edge => Entity[VoredLayout.FallenWeapon.Edge];
    private _Sc_AcientWeaponsCollision Hit => Edge.Require<_Sc_AcientWeaponsCollision>();

    /// <param name="enmHealth">Vored's.</param>
    /// <param name="type">Which of its three looks it takes, from 0.</param>
    public void manualStart(_Sc_CharaHealthOpti enmHealth, int type)
    {
        Arm(enmHealth);
        enmHealth.Require<_Sc_ResetSatelites>().setObject(newWeapon: this);
        Driver.getSkeleton(type);
        psymParticlesNumber = Rng.Rules.Range(minRemain, maxRemain);
        Entity[VoredLayout.FallenWeapon.Marker].Active = true;
        Run(fallenWeaponLifeTime());
    }

    public void destroyWeapon() => destructionCorou();

    /// <summary>Breaks it, and leaves its remains.</summary>
    public void destructionCorou()
    {
        Jolt(0.1f, 2);
        PutAway();
        for (int i = 0; i < psymParticlesNumber; i++)
            _Sc_psymRemainsPickUp.Drop(Position);
    }

    protected override void SetStriking(bool striking)
    {
        Hit.canDealDamages = striking;
        if (!striking)
            return;

        // Whoever stands there already must enter the circle anew.
        var circle = Edge.Require<CircleCollider>();
        circle.Enabled = false;
        circle.Enabled = Hit.canGetDamages = true;
    }

    protected override void PutAway()
    {
        Hit.canDealDamages = Hit.canGetDamages = false;
        base.PutAway();
    }

    private IEnumerator<Wait> fallenWeaponLifeTime()
    {
        ShowSign(true);
        yield return Wait.Seconds(startUp / 2);
        spawnSound.PlayAt(Position);
        yield return Wait.Seconds(startUp / 2);
        yield return Fall();

        Strike();
        attkSound.PlayAt(Position);
        Fire();
        Entity[VoredLayout.FallenWeapon.Marker].Active = false;
        Effects.Play(Explosion, Position);
        yield return Wait.Seconds(lifeTime);
        yield return Fade();
        Jolt(0.15f, 0.3f);
        PutAway();
    }
}
