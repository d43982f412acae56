/*
 * Groups a bullet's settings into one value, of which the constructor demands three and the field
 * initialisers supply the rest.
 */
namespace Korvan.Game;

/// <summary>Everything that a prototype bullet can carry. Name what matters; the rest keeps its default.</summary>
public record struct PrototypeBulletStats(float damage, float lifeTime, float speed)
{
    public bool canPierce;
    /// <summary>
    /// The initialisers run only with the three-argument constructor; a default value or an empty
    /// new() holds 0 here.
    /// </summary>
    public int pierceCount = 1;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;
    public bool canPush;
    public float pushForce;
    public bool canStun;
    public float stunTime = 5;
    public bool canSlow;
    public float slowTime = 5;
    public float slowRate = 0.5f;
    public bool canGrow;
    public float growRatio = 2;
    public float growTime;
    public bool canExplode;
    public float explodeDamage;
    public bool canAoE;
    public Template? aoePrefab;
    public bool bulletOnDestruction;
    public bool doubleBulletOnDestruction;
}
