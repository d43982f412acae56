/*
 * Gives each tag string one named constant, so that a misspelt name in a caller fails to compile
 * instead of silently matching nothing. The class holds no state and runs no code. Its values are
 * constants, which the compiler copies into the callers, so an assembly that uses one must be
 * rebuilt after a value changes. The strings must also agree letter for letter with the tags set
 * on the objects, uneven capitals included.
 */
namespace Korvan.Game;

/// <summary>The tags by which colliders and searches tell objects apart. They are case-sensitive.</summary>
public static class Tags
{
    // Bodies and shots
    public const string Untagged = "Untagged";
    /// <summary>
    /// Differs from PlayerLowerCase only in its first letter, so mixing up the two compiles and
    /// then simply fails to match.
    /// </summary>
    public const string Player = "Player";
    public const string PlayerContact = "playerContact";
    public const string PlayerTrap = "PlayerTrap";
    /// <summary>
    /// Begins with a small letter, unlike Player and PlayerTrap, so the value cannot be inferred
    /// from the constant's name.
    /// </summary>
    public const string Enemy = "enemy";
    public const string ContactDamage = "contactDamage";
    public const string HandBox = "handBox";
    public const string Intios = "intios";
    public const string Pnj = "pnj";
    public const string Bullet = "bullet";
    public const string BulletArmour = "bulletArmour";
    public const string PlayerBoomerang = "playerBoomerang";
    public const string BoomerangEnd = "boomerangEnd";
    public const string RailMark = "railMark";

    /// <summary>On the root of an enemy shot; its trigger child is a <see cref="Bullet"/> like any other.</summary>
    public const string EnnemyDamage = "EnnemyDamage";

    /// <summary>A second tag of the player, heard by portals and door sets. The hit circle is <see cref="Player"/>.</summary>
    public const string PlayerLowerCase = "player";

    // Abilities and areas
    public const string Burst = "burst";
    public const string DamageAoe = "damageAoe";
    public const string Reverse = "reverse";
    public const string Shield = "shield";
    /// <summary>
    /// Equality keeps this apart from "shield", but a test by prefix would take both; the same
    /// holds for "pike" and "pikeArc".
    /// </summary>
    public const string ShieldEnemy = "shieldEnemy";
    public const string BlackHole = "blackHole";
    public const string SlowZone = "slowZone";
    public const string Bomb = "bomb";
    public const string Hammer = "hammer";
    public const string Katana = "katana";
    public const string Leurre = "leurre";
    public const string Pike = "pike";
    public const string PikeArc = "pikeArc";
    public const string Stalactite = "stalactite";
    public const string Torpedo = "torpedo";

    // Level
    public const string Room = "room";
    public const string RoomBox = "roomBox";
    public const string Wall = "wall";
    public const string SuperWall = "superWall";
    public const string BulletWall = "bulletWall";
    public const string Hole = "hole";
    /// <summary>
    /// Also the beginning of "doorMaster" and "doorCull", though not of "closedDoor", so compare
    /// the whole string.
    /// </summary>
    public const string Door = "door";
    public const string ClosedDoor = "closedDoor";
    public const string DoorMaster = "doorMaster";
    public const string DoorCull = "doorCull";
    public const string SecretPassage = "secretPassage";
    public const string GroundMap = "groundMap";
    public const string Trap = "trap";
    public const string Portal = "portal";
    public const string Checkpoint = "checkpoint";
    public const string Ascenseur = "ascenseur";
    public const string SocleSpeedrun = "socleSpeedrun";
    public const string TutorialBox = "tutorialBox";
    public const string Target = "target";
    public const string AnimatedEnviro = "animatedEnviro";
    public const string LdoSpe = "ldoSpe";
    public const string ObjDestruc = "objDestruc";
    /// <summary>
    /// Has no "c" after "Destru", unlike "objDestruc", so neither string is a prefix of the other.
    /// </summary>
    public const string ObjDestruMaster = "objDestruMaster";
    public const string PatrolObjectA = "patrolObjectA";
    public const string PatrolObjectB = "patrolObjectB";
    /// <summary>
    /// One of three level tags that begin with a capital, with "S106endTrigger" and "S305Target".
    /// </summary>
    public const string OutofBoundSafety = "OutofBoundSafety";
    public const string TourellePhase1 = "tourellePhase1";
    public const string VoredPrison = "voredPrison";
    public const string S106endTrigger = "S106endTrigger";
    public const string S305Target = "S305Target";
    public const string ImpactProp = "impactProp";
    public const string WalkwayStop = "walkwayStop";
    public const string IntiosTurret = "intiosTurret";

    // Loot
    public const string Chest = "chest";
    public const string Distributeur = "distributeur";
    public const string Pickup = "pickup";
    /// <summary>
    /// Capital U here and in "keyPickUp", but "pickup" is all small letters.
    /// </summary>
    public const string PsymPickUp = "psymPickUp";
    public const string KeyPickUp = "keyPickUp";
    public const string PuceObject = "puceObject";
    public const string WeaponObject = "weaponObject";
    public const string TacticalAbilityObject = "tacticalAbilityObject";
    public const string CashPrize = "cashPrize";
    public const string PsymRemain = "psymRemain";
}
