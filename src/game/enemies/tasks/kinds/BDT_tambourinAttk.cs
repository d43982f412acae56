/*
 * Chooses one of four strike effects from isBig and canDot, plays it at the destination and starts
 * its area with the enemy's Health.
 */
namespace Korvan.Game;

/// <summary>Strikes the ground at a point.</summary>
public sealed class BDT_tambourinAttk : AiAction
{
    public Entity destination = null!;
    public bool isBig;
    public bool canDot;

    protected override void Act()
    {
        string pool = (isBig, canDot) switch
        {
            (true, true) => EffectTags.TambourinAoeBigDot,
            (true, false) => EffectTags.TambourinAoeBig,
            (false, true) => EffectTags.TambourinAoeDot,
            _ => EffectTags.TambourinAoe,
        };
        if (Effects.Play(pool, destination.Position) is not { } strike)
            return;
        var area = strike[0].Require<_Sc_tambourinAoe>();
        // Set before manualStart, so that the area starts with this task's value and not with one
        // left on it earlier.
        area.canDot = canDot;
        area.manualStart(Health);
    }
}
