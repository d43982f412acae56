namespace Korvan.Content;

/// <summary>Keeps a readout at its height over a part of a figure, which may leap while its object stays on the ground.</summary>
public sealed class RisesWithPart(Rig figure, string part) : Component
{
    private float? height;

    protected override void OnLateFrame()
    {
        float partY = figure.PlaceOf(part).Y;
        height ??= Entity.LocalPosition.Y - partY;
        Entity.LocalPosition = Entity.LocalPosition with { Y = partY + height.Value };
    }
}
