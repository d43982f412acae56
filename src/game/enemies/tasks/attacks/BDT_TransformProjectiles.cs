/*
 * Hands the work to the owner's _Sc_StoredProjectiles; with transformIntoHoming off, it does
 * nothing and still succeeds.
 */
namespace Korvan.Game;

/// <summary>Sends the enemy's held shots homing.</summary>
public sealed class BDT_TransformProjectiles : AiAction
{
    public bool transformIntoHoming = true;

    protected override void Act()
    {
        if (transformIntoHoming)
            Owner.Require<_Sc_StoredProjectiles>().transformToHoming();
    }
}
