namespace Korvan.Game;

/// <summary>Starts or stops the trail that the enemy lays.</summary>
public sealed class BDT_TrailInstantiate : AiCondition
{
    public bool active;

    protected override bool Holds()
    {
        if (Owner.Get<_Sc_InstantaiteTrail>() is not { } trail)
            return false;
        trail.manualStop(active);
        if (active)
            trail.instantiateObject();
        return true;
    }
}
