namespace Korvan.Game;

/// <summary>Plants a turret.</summary>
public sealed class _Sc_tourelleAbility : _Sc_tacticalAbility
{
    public Template? tourelleObjToSend;
    public Template? projPrefabToSend;
    public int projectileNumberToSend;
    public float projectileSpeedToSend;
    public float projectileCdTimeToSend;
    public float projectileDamageToSend;
    public bool projectileCanStunToSend;
    public float projectileStunTimeToSend;
    public bool projectileCanExplodeToSend;
    public float projectileExplodeDamageToSend;
    public bool projectileCanDotToSend;
    public float projectileDotDamageToSend;
    public float projectileDotDurationToSend;
    public bool projectileCanPushbackToSend;
    public float projectilePushbackForceToSend;
    public bool projectileCanBurstToSend;
    public int projectileBurstNumberToSend;
    public float projectileBurstDelayToSend;
    public float detectionDistanceToSend;
    public float lifetimeToSend;
    public bool explodeOnDeathToSend;
    public float explodeOnDeathDamageToSend;
    public bool explodeOnDeathCanStunToSend;
    public float explodeOnDeathStunTimeToSend;
    public bool explodeOnDeathPushbackToSend;
    public float explodeOnDeathPushbackForceToSend;
    public bool explodeOnDeathCanDotToSend;
    public float explodeOnDeathDotDamageToSend;
    public float explodeOnDeathDotDurationToSend;
    public float rotationRangeToSend;
    public float transformRangeToSend;
    public float angleSpToSend;
    public float angleSpUpToSend;
    public float angleSpUp2ToSend;
    public float angleSpDownToSend;
    public float angleSpDown2ToSend;
    public float projSizeToSend = 1;
    public bool projectileCanGhostToSend;
    public bool canFollowToSend;
    public bool multitargetToSend;

    private _Sc_tourelleLaunch _sc_tourelleLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_tourelleLaunch = launchObject.Require<_Sc_tourelleLaunch>();
        launch.tourelleObj = tourelleObjToSend;
        launch.projPrefab = projPrefabToSend;
        launch.projectileNumber = projectileNumberToSend;
        launch.projectileSpeed = projectileSpeedToSend;
        launch.projectileCdTime = projectileCdTimeToSend;
        launch.projectileDamage = projectileDamageToSend;
        launch.projectileCanStun = projectileCanStunToSend;
        launch.projectileStunTime = projectileStunTimeToSend;
        launch.projectileCanExplode = projectileCanExplodeToSend;
        launch.projectileExplodeDamage = projectileExplodeDamageToSend;
        launch.projectileCanDot = projectileCanDotToSend;
        launch.projectileDotDamage = projectileDotDamageToSend;
        launch.projectileDotDuration = projectileDotDurationToSend;
        launch.projectileCanPushback = projectileCanPushbackToSend;
        launch.projectilePushbackForce = projectilePushbackForceToSend;
        launch.projectileCanBurst = projectileCanBurstToSend;
        launch.projectileBurstNumber = projectileBurstNumberToSend;
        launch.projectileBurstDelay = projectileBurstDelayToSend;
        launch.detectionDistance = detectionDistanceToSend;
        launch.lifetime = lifetimeToSend;
        launch.explodeOnDeath = explodeOnDeathToSend;
        launch.explodeOnDeathDamage = explodeOnDeathDamageToSend;
        launch.explodeOnDeathCanStun = explodeOnDeathCanStunToSend;
        launch.explodeOnDeathStunTime = explodeOnDeathStunTimeToSend;
        launch.explodeOnDeathPushback = explodeOnDeathPushbackToSend;
        launch.explodeOnDeathPushbackForce = explodeOnDeathPushbackForceToSend;
        launch.explodeOnDeathCanDot = explodeOnDeathCanDotToSend;
        launch.explodeOnDeathDotDamage = explodeOnDeathDotDamageToSend;
        launch.explodeOnDeathDotDuration = explodeOnDeathDotDurationToSend;
        launch.rotationRange = rotationRangeToSend;
        launch.transformRange = transformRangeToSend;
        launch.angleSp = angleSpToSend;
        launch.angleSpUp = angleSpUpToSend;
        launch.angleSpUp2 = angleSpUp2ToSend;
        launch.angleSpDown = angleSpDownToSend;
        launch.angleSpDown2 = angleSpDown2ToSend;
        launch.projSize = projSizeToSend;
        launch.canGhost = projectileCanGhostToSend;
        launch.canFollow = canFollowToSend;
        launch.multiTarget = multitargetToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_tourelleLaunch.launch(launcher);
}
