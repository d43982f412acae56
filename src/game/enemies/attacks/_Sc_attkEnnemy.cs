namespace Korvan.Game;

/// <summary>The gun of an enemy, a boss, a trap or an allied turret: volleys of up to five pooled shots, singly or in bursts.</summary>
public sealed partial class _Sc_attkEnnemy : VolleyGun
{
    /// <summary>Tells the guns of one enemy apart.</summary>
    public int attackID;
    public bool usesRealTime;

    /// <summary>The gun's object turns to a random angle before each volley.</summary>
    public bool gunHasRandomRot;

    /// <summary>The muzzle is the first child of the child numbered <see cref="attackID"/>.</summary>
    public bool voredEspadonSpecialSpawnPointSet;
    public string muzzleFx = Effects.None;
    public bool useMuzzle;
    public _Sc_audioEvent? shootSound;

    /// <summary>Guns of bosses and objects are silent without this.</summary>
    public bool bossPlaySound;

    public bool isBoss;

    /// <summary>A clone's gun, two levels below its root.</summary>
    public bool isClone;

    /// <summary>Vizav's gun, two levels below his root.</summary>
    public bool isAnubuios;
    public bool isInanimatedObject;
    public bool isAlly;

    /// <summary>Fires even while stunned.</summary>
    public bool isZodavido;

    public _Sc_EnemyState? _enemiState;

    /// <summary>The attacker that the shots report.</summary>
    public _Sc_CharaHealthOpti? _sc_charaHealth;

    // Fixed at creation: settings loaded later change neither.
    private float cooldownSeconds;
    private float burstSeconds;

    private bool IsSlowed => _enemiState is { isSlowed: true };
    private bool IsCharmed => Shooter.Get<_Sc_EnemyState>() is { isCharmed: true };
    private bool IsOrdinary => !isBoss && !isInanimatedObject;
    private Entity Shooter => isClone ? Entity.Parent!.Parent! : Entity;

    /// <summary>Pulls the trigger.</summary>
    public void checkTirLaunch(_Sc_CharaHealthOpti? newSource = null)
    {
        snakeHead = null;
        snakeHeadList.Clear();
        if (newSource != null)
            _sc_charaHealth = newSource;
        if (!canShoot)
            return;

        if (burst)
            Run(bulletsBurst(bulletNumber));
        else
            shootBullets(bulletNumber);
        canShoot = false;
        Run(shootCD());
    }

    public void resetCd()
    {
        snakeHead = null;
        canShoot = true;
    }

    public void ForceCanShoot() => canShoot = true;

    /// <summary>Makes a silenced or cooling gun ready to fire.</summary>
    public void Revive()
    {
        isDead = false;
        resetCd();
    }

    public void shootBullets(int bulletsToShoot)
    {
        if (gunHasRandomRot)
            Entity.Angle += Rng.Rules.Range(0, 360);
        if (IsOrdinary && !isZodavido && _enemiState is { stun: true })
            return;

        foreach (var muzzle in Muzzles(bulletsToShoot))
            FireFrom(muzzle);
        playAttackSound();
    }

    protected override void OnCreated()
    {
        if (voredEspadonSpecialSpawnPointSet)
            spawnPoint = Entity[attackID][0];
        if (isAnubuios)
            _enemiState = Entity.Parent!.Parent!.Get<_Sc_EnemyState>();
        else if (!isAlly && !isBoss)
            _enemiState ??= Get<_Sc_EnemyState>();
        _sc_charaHealth ??= Entity.GetInParents<_Sc_CharaHealthOpti>();
        (cooldownSeconds, burstSeconds) = (cdTime, burstDelay);
        canShoot = false;
    }

    protected override void OnStart() => canShoot = true;

    private void playAttackSound()
    {
        if (IsOrdinary || bossPlaySound)
            shootSound.PlayAt(Position);
    }

    private void FireFrom(Entity muzzle)
    {
        if (checkBulletType() is not { } shot)
            return;
        ActivateBullet(shot, muzzle);
        if (useMuzzle && Effects.IsNamed(muzzleFx))
            Effects.Play(muzzleFx, muzzle.Position, muzzle.Angle, isSlow: IsSlowed);
    }

    private IEnumerator<Wait> bulletsBurst(int bulletNumberReceived)
    {
        for (int volley = 0; volley < burstNumber && !isDead; volley++)
        {
            shootBullets(bulletNumberReceived);
            if (IsSlowed)
                yield return Wait.Seconds(burstDelay * _Sc_EnemyState.SlowedPace);
            else
                yield return new Wait(burstSeconds, usesRealTime);
        }
    }

    private IEnumerator<Wait> shootCD()
    {
        yield return Wait.Seconds(cooldownSeconds);
        canShoot = true;
    }
}
