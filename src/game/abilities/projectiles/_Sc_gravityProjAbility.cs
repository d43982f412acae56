/*
 * Carries the tuning of an orbiting-ring ability and hands it to the launch component that makes
 * the ring. Initialize finds that component on the launch object, keeps it and copies the values
 * across; TriggerAbility then calls launch on it. Initialize has to run before the first trigger,
 * because the reference is null until then.
 */
namespace Korvan.Game;

/// <summary>Puts a ring of shots in orbit around the player.</summary>
public sealed class _Sc_gravityProjAbility : _Sc_tacticalAbility
{
    public Template projectileObjToSend = null!;
    public float damageToSend;
    public float lifeTimeToSend;
    public bool explosionToSend;
    public float explosionDamage;
    public bool canStunToSend;
    public float stunTimeToSend;
    public bool canDotToSend;
    public float dotDamageToSend;
    public float dotDurationToSend;
    public bool bulletDestroyOnEnmToSend;
    public bool bulletDestroyOnWallToSend;
    public bool bulletOnDestructionToSend;
    public bool doubleBulletOnDestructionToSend;
    public bool bulletDestroyOnBulletToSend;

    private _Sc_gravityProjLaunch _sc_gravityProjLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        // The component serves other abilities of its kind too, so these writes replace what the
        // last equipped one left there. Changing a field of this class later has no effect on the
        // launch until Initialize runs again.
        var launch = _sc_gravityProjLaunch = launchObject.Require<_Sc_gravityProjLaunch>();
        launch.projectileObj = projectileObjToSend;
        launch.damage = damageToSend;
        launch.lifetime = lifeTimeToSend;
        launch.explosion = explosionToSend;
        launch.explosionDamage = explosionDamage;
        launch.canStun = canStunToSend;
        launch.stunTime = stunTimeToSend;
        launch.canDot = canDotToSend;
        launch.dotDamage = dotDamageToSend;
        launch.dotDuration = dotDurationToSend;
        launch.bulletDestroyOnEnm = bulletDestroyOnEnmToSend;
        launch.bulletDestroyOnWall = bulletDestroyOnWallToSend;
        launch.bulletOnDestruction = bulletOnDestructionToSend;
        launch.doubleBulletOnDestruction = doubleBulletOnDestructionToSend;
        launch.bulletDestroyOnBullet = bulletDestroyOnBulletToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_gravityProjLaunch.launch(launcher);
}
