namespace Korvan.Game;

/// <summary>Picks one of Vored's dash paths that stays in his pen and keeps the target in view. Fails without one.</summary>
public sealed class BDT_VoredDash : DashPathTask
{
    protected override bool Blocks(RayHit hit) => hit.HasTag(Tags.VoredPrison);
}
