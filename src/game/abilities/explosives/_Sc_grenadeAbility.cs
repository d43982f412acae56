/*
 * Carries one set of grenade settings and applies it to the _Sc_grenadeLaunch found on the launch
 * object. TriggerAbility does no more than ask that component to throw, so Initialize must have
 * run first to store the reference. The settings are copied at that moment, and later changes to
 * these fields do not reach the launcher until Initialize runs again.
 */
namespace Korvan.Game;

/// <summary>Throws grenades, fire flasks or a spread of small grenades.</summary>
public sealed class _Sc_grenadeAbility : _Sc_tacticalAbility
{
    public bool isMolotovToSend;
    public Template? grenadeObjToSend;
    public float grenadeSpeedToSend = 1;
    public int grenadeNumberToSend = 1;
    public float grenadeDamageToSend = 1;
    public float grenadeLifetimeToSend = 5;
    public bool grenadeDotToSend;
    public bool grenadeStunToSend;
    public float grenadeDotDamageToSend;
    public float grenadeDotTimeToSend;
    public float grenadeStunTimeToSend;
    public bool grenadeCanPushbackToSend;
    public float grenadePushbackForceToSend;
    public bool isStickyWallToSend;
    public bool isStickyEnmToSend;
    public int grenadeBounceNumberToSend;
    public bool isMiniGrenadeToSend;
    public float speedIntervalToSend;
    public float spreadIntervalToSend;
    public float lifeTimeIntervalToSend;
    public bool infiniteUses;

    private _Sc_grenadeLaunch _sc_grenadeLaunch = null!;

    /// <summary>
    /// The opposite of the flag that Initialize also hands to the launcher, so both have to come
    /// from the same field.
    /// </summary>
    internal override bool RunsOut => !infiniteUses;

    public override void Initialize(Entity launchObject)
    {
        var launch = _sc_grenadeLaunch = launchObject.Require<_Sc_grenadeLaunch>();
        launch.grenadeisMolotov = isMolotovToSend;
        launch.grenadePrefab = grenadeObjToSend;
        launch.grenadeSpeed = grenadeSpeedToSend;
        launch.grenadeNumber = grenadeNumberToSend;
        launch.grenadeDamage = grenadeDamageToSend;
        launch.grenadeLifetime = grenadeLifetimeToSend;
        launch.grenadeDot = grenadeDotToSend;
        launch.grenadeStun = grenadeStunToSend;
        launch.grenadeDotDamage = grenadeDotDamageToSend;
        launch.grenadeDotTime = grenadeDotTimeToSend;
        launch.grenadeStunTime = grenadeStunTimeToSend;
        launch.grenadeCanPushback = grenadeCanPushbackToSend;
        launch.grenadePushbackForce = grenadePushbackForceToSend;
        launch.grenadeIsStickyWall = isStickyWallToSend;
        launch.grenadeIsStickyEnm = isStickyEnmToSend;
        launch.grenadeBounceNumber = grenadeBounceNumberToSend;
        // Matters for the choice of throw only with a grenadeNumber above 1. A single small
        // grenade goes out through the fan.
        launch.isMiniGrenade = isMiniGrenadeToSend;
        // Half the width of the range: 3 around a speed of 10 gives speeds from 7 to 13.
        launch.speedInterval = speedIntervalToSend;
        launch.spreadInterval = spreadIntervalToSend;
        launch.lifeTimeInterval = lifeTimeIntervalToSend;
        // Must follow the writes of grenadeSpeed and grenadeLifetime, because it records them as
        // the centre values for scattering. Called earlier, it would keep those of the previous
        // settings.
        launch.SetOriginalSpeed();
        launch.infiniteUses = infiniteUses;
    }

    public override void TriggerAbility(_Sc_tacticalAbilityLauncher launcher) => _sc_grenadeLaunch.launch(launcher);
}
