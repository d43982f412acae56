namespace Korvan.Game;

/// <summary>Drops a decoy that enemies chase.</summary>
public sealed class _Sc_leurreAbility : _Sc_tacticalAbility
{
    public Template leurreObjToSend = null!;
    public Template? explosionPrefabToSend;
    public bool isContinuousToSend;
    public float delayBetweenCollToSend;
    public float startUpCollToSend;
    public float leurreLifetimeToSend;
    public float colLifeTimeToSend;
    public bool isGluttonyToSend;
    public float damageToSend;
    public bool canPushbackToSend;
    public float pushbackForceToSend;
    public bool canStunToSend;
    public float stunTimeToSend;
    public bool canDotToSend;
    public float dotDamageToSend;
    public float dotTimeToSend;

    private _Sc_leurreLaunch _sc_leurreLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_leurreLaunch = launchObject.Require<_Sc_leurreLaunch>();
        launch.leurreObj = leurreObjToSend;
        launch.explosionPrefab = explosionPrefabToSend;
        launch.isContinuous = isContinuousToSend;
        launch.delayBetweenColl = delayBetweenCollToSend;
        launch.startUpColl = startUpCollToSend;
        launch.leurreLifetime = leurreLifetimeToSend;
        launch.colLifeTime = colLifeTimeToSend;
        launch.isGluttony = isGluttonyToSend;
        launch.damage = damageToSend;
        launch.canPushback = canPushbackToSend;
        launch.pushbackForce = pushbackForceToSend;
        launch.canStun = canStunToSend;
        launch.stunTime = stunTimeToSend;
        launch.canDot = canDotToSend;
        launch.dotDamage = dotDamageToSend;
        launch.dotTime = dotTimeToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_leurreLaunch.launch(launcher);
}
