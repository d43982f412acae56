/*
 * Bundles a turret's gun settings into one value that is copied on assignment. It has no
 * initialisers, so a default one holds zero or false throughout, and whoever fills it must set
 * each value that should differ.
 */
namespace Korvan.Game;

/// <summary>What an allied turret loads into each of its guns.</summary>
public struct TurretStats
{
    public int tourProjNumber;
    public float tourSpeed;
    public float tourCadence;
    public float tourDegats;
    public bool tourIsStun;
    public float tourStunTime;
    public bool tourCanExplode;
    public float tourExploDegats;
    public bool tourCanDot;
    public float tourDotDamage;
    public float tourDotDuration;
    public bool tourCanPushBack;
    public float tourPushBackForce;
    public float tourLifetime;
    public bool tourCanBurst;
    public int tourBurstNumber;
    public float tourBurstDelay;
    public float tourRotationRange;
    public float tourTranfsormRange;
    public float tourProjSize;
    public bool tourCanGhost;
}
