/*
 * Holds the tuning of a projectile ability, from speed and damage to afflictions and special
 * modes, and passes it to the launch component that does the firing. Initialize finds the
 * component on the launch object, keeps the reference and overwrites its settings; TriggerAbility
 * then calls launch on it. Initialize therefore has to come before the first trigger.
 */
namespace Korvan.Game;

/// <summary>Fires a fan of shots, or the special shot of each mode that is set.</summary>
public sealed class _Sc_projectileAbility : _Sc_tacticalAbility
{
    public float projSpeedToSend = 1;
    /// <summary>
    /// Counts for the plain fan, which has five points: 3 fires from the middle and its two
    /// neighbours, 4 from the points around the middle. A launch with a special mode ignores it.
    /// </summary>
    public int projNumberToSend = 1;
    public float projDamageToSend = 1;
    public float projLifetimeToSend = 5;
    public bool projDotToSend;
    public bool projStunToSend;
    public float projDotDamageToSend;
    public float projDotTimeToSend;
    public float projStunTimeToSend;
    public bool projCanPushbackToSend;
    public float projPushbackForceToSend;
    public float projBounceNumberToSend;
    public bool projHomingToSend;
    public bool projBulletOnDestroyToSend;
    public bool projDoubleBulletOnDestroyToSend;
    public bool projDestroyOnWallToSend;
    public bool projDestroyOnEnmToSend;
    public bool projDestroyOnProjToSend;
    /// <summary>
    /// Draws one of the three templates for a newly made shot, and leaves the shot's own stun and
    /// damage-over-time values alone instead of applying those above.
    /// </summary>
    public bool hasRandomProperties;
    public bool canCurse;
    public float curseTime;
    public float curseRatio = 1;
    public bool canShareAfflicts;
    public bool exponentialDamage;
    public float damageIncrease;
    public int sharpDamages;
    /// <summary>
    /// The modes do not exclude one another. A javelot that is also a boomerang sends out two shots
    /// for a single use.
    /// </summary>
    public bool isJavelot;
    public bool isBoomerang;
    public bool isDeathOrb;
    public bool isBurstOrb;
    public bool isThunderOrb;
    /// <summary>
    /// Used by the plain fan and the death orb, which spawn new objects. The other modes take their
    /// shots from pools.
    /// </summary>
    public Template? projObjToSend;
    public Template? projObjToSend2;
    public Template? projObjToSend3;

    private _Sc_projectileLaunch _sc_projectileLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        // The component outlives a change of ability, so a setting added to this class needs a
        // line here as well, or the launch goes on with its old value.
        var launch = _sc_projectileLaunch = launchObject.Require<_Sc_projectileLaunch>();
        launch.projectileSpeed = projSpeedToSend;
        launch.projectileNumber = projNumberToSend;
        launch.projectileDamage = projDamageToSend;
        launch.projectileLifetime = projLifetimeToSend;
        launch.projectileDot = projDotToSend;
        launch.projectileStun = projStunToSend;
        launch.projectileDotDamage = projDotDamageToSend;
        launch.projectileDotTime = projDotTimeToSend;
        launch.projectileStunTime = projStunTimeToSend;
        launch.projectileCanPushback = projCanPushbackToSend;
        launch.projectilePushbackForce = projPushbackForceToSend;
        launch.projectileBounceNumber = projBounceNumberToSend;
        launch.projHoming = projHomingToSend;
        launch.projBulletOnDestroy = projBulletOnDestroyToSend;
        launch.projDoubleBulletOnDestroy = projDoubleBulletOnDestroyToSend;
        launch.projDestroyOnWall = projDestroyOnWallToSend;
        launch.projDestroyOnEnm = projDestroyOnEnmToSend;
        launch.projDestroyOnProj = projDestroyOnProjToSend;
        launch.projRandomProperties = hasRandomProperties;
        launch.projCanCurse = canCurse;
        launch.projCurseTime = curseTime;
        launch.projCurseRatio = curseRatio;
        launch.projCanShareAfflicts = canShareAfflicts;
        launch.projExponentialDamage = exponentialDamage;
        launch.projDamageIncrease = damageIncrease;
        launch.projSharpDamages = sharpDamages;
        launch.isJavelot = isJavelot;
        launch.isBoomerang = isBoomerang;
        launch.isDeathOrb = isDeathOrb;
        launch.isBurstOrb = isBurstOrb;
        launch.isThunderOrb = isThunderOrb;
        launch.projectilePrefab = projObjToSend;
        launch.projectilePrefab2 = projObjToSend2;
        launch.projectilePrefab3 = projObjToSend3;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_projectileLaunch.launch(launcher);
}
