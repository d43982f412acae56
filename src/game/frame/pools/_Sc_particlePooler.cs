namespace Korvan.Game;

/// <summary>The pool of one effect. With all its copies busy and at least ten made, it takes over the first ten in turn.</summary>
public sealed class _Sc_particlePooler : CappedPooler
{
    private const int GrowthLimit = 10;

    public override Entity? GetPooledObject() => PlayerXP.ParticlesDisabled ? null : Next(GrowthLimit, takeOver: true);

    /// <summary>Takes a copy, places it, activates it and starts its effect group, if it has one.</summary>
    public Entity? Play(Vector2 position, float? angle = null, Entity? parent = null, bool isSlow = false)
    {
        var effect = Place(position, angle, parent);
        effect?.Get<_Sc_ParticleManager>()?.manualStart(isSlow);
        return effect;
    }

    protected override void OnStart()
    {
        if (!PlayerXP.ParticlesDisabled)
            base.OnStart();
    }
}
