/*
 * Copies its mine settings onto the _Sc_mineLaunch of the launch object and leaves the throwing to
 * it. Initialize stores the reference that TriggerAbility needs, so it must run first.
 */
namespace Korvan.Game;

/// <summary>Throws mines.</summary>
public sealed class _Sc_mineAbility : _Sc_tacticalAbility
{
    public float mineTimeBeforeExplosionToSend = 0.15f;
    public Template mineObjToSend = null!;
    public int mineNumberToSend = 1;
    public float mineDamageToSend = 1;
    public bool mineDotToSend;
    public float mineDotDamageToSend;
    public float mineDotTimeToSend;
    public bool mineStunToSend;
    public float mineStunTimeToSend;
    public bool mineCanPushbackToSend;
    public float minePushbackForceToSend;

    private _Sc_mineLaunch _sc_mineLaunch = null!;

    public override void Initialize(Entity launchObject)
    {
        // The launcher keeps its own copies, so setting up another mine ability on the same launch
        // object replaces them. Mines already thrown keep the stats they were given.
        var launch = _sc_mineLaunch = launchObject.Require<_Sc_mineLaunch>();
        launch.mineTimeBeforeExplosion = mineTimeBeforeExplosionToSend;
        launch.minePrefab = mineObjToSend;
        launch.mineNumber = mineNumberToSend;
        launch.mineDamage = mineDamageToSend;
        launch.mineDot = mineDotToSend;
        launch.mineDotDamage = mineDotDamageToSend;
        launch.mineDotTime = mineDotTimeToSend;
        launch.mineStun = mineStunToSend;
        launch.mineStunTime = mineStunTimeToSend;
        launch.mineCanPushback = mineCanPushbackToSend;
        launch.minePushbackForce = minePushbackForceToSend;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_mineLaunch.launch(launcher);
}
