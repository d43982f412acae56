/*
 * Places a named effect on a target entity, starts its lifetime and particles, and hands it out
 * through returnObject. Without a usable name, a target or a placed effect, the task ends early
 * and returnObject keeps its previous value.
 */
namespace Korvan.Game;

/// <summary>Plays a pooled effect at an object, slowed if the enemy is.</summary>
public sealed class BDT_GetPooledObject : AiAction
{
    public string objectToGet = Effects.None;
    public Shared<Entity?> destinationObject = new();

    /// <summary>The destination is the enemy's child numbered <see cref="childrenInHierarchy"/>.</summary>
    public bool getChild;
    public int childrenInHierarchy;
    public bool getRotation;
    public bool setAsChild;
    public Shared<Entity?> returnObject = new();

    protected override void Act()
    {
        // Overwrites the shared variable, so whatever else reads it gets the child too.
        if (getChild)
            destinationObject.Value = Owner[childrenInHierarchy];
        if (!Effects.IsNamed(objectToGet) || destinationObject.Value is not { } place)
            return;
        if (
            Effects.Place(objectToGet, place.Position, getRotation ? place.Angle : null, setAsChild ? place : null)
            is not { } effect
        )
            return;
        effect.Get<_Sc_feedBackLifeTime>()?.Activation();
        // The manager on the effect itself comes first and the one on the entity from Find is a
        // fallback; with neither, the effect is still returned.
        var particles = effect.Get<_Sc_ParticleManager>() ?? effect.Find(new(0))?.Get<_Sc_ParticleManager>();
        particles?.manualStart(EnemyState is { isSlowed: true });
        returnObject.Value = effect;
    }
}
