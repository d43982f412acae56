/*
 * Keeps the references through which a boss's weapons and beams can be ended together. Launch code
 * hands each new object to setObject, and desactivateObjects stops or cancels what is held and
 * then forgets it. A newer weapon or laser replaces the held one of its kind without ending it,
 * while fallen weapons add up in a list.
 */
namespace Korvan.Game;

/// <summary>Knows Vored's newest weapon and lasers of each kind, and all his fallen weapons, so as to end them at once.</summary>
public sealed class _Sc_ResetSatelites : Component
{
    public readonly List<_Sc_VoredFallenWeapon> fallenWeapons = [];

    private _Sc_VoredLasers? lasers;
    private _Sc_VoredHandLasers? lasersHand;
    private _Sc_VoredEspadon? espadon;
    private _Sc_VoredSword? sword;
    private _Sc_VoredHammer? hammer;

    public void setObject(
        _Sc_VoredLasers? newLaser = null,
        _Sc_VoredHandLasers? newLaserHand = null,
        _Sc_VoredSword? newSword = null,
        _Sc_VoredEspadon? newEspadon = null,
        _Sc_VoredHammer? newHammer = null,
        _Sc_VoredFallenWeapon? newWeapon = null
    )
    {
        // An argument left out is null and keeps the held reference, so a caller names just what
        // it has launched.
        lasers = newLaser ?? lasers;
        lasersHand = newLaserHand ?? lasersHand;
        sword = newSword ?? sword;
        espadon = newEspadon ?? espadon;
        hammer = newHammer ?? hammer;
        if (newWeapon != null)
            fallenWeapons.Add(newWeapon);
    }

    public void desactivateObjects()
    {
        if (lasers != null)
            lasers.stopLasers();
        if (lasersHand != null)
            lasersHand.stopLasers();
        Cancel(espadon);
        Cancel(sword);
        Cancel(hammer);
        // List.ForEach throws if the list changes while it runs, so cancelWeapon must not add to
        // fallenWeapons or remove from it.
        fallenWeapons.ForEach(Cancel);
        (lasers, lasersHand, espadon, sword, hammer) = (null, null, null, null, null);
        fallenWeapons.Clear();
    }

    private static void Cancel(VoredWeapon? weapon)
    {
        if (weapon != null)
            weapon.cancelWeapon();
    }
}
