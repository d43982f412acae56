/*
 * Writes the order straight to the rig's renderer, so the rig must be assigned before the task
 * runs.
 */
namespace Korvan.Game;

/// <summary>Sets a rig's sorting order.</summary>
public sealed class BDT_SetSortingLayer : AiAction
{
    public Rig skeletonAnimationScript = null!;
    public int order;

    protected override void Act() => skeletonAnimationScript.Renderer.SortingOrder = order;
}
