namespace Korvan.Content;

/// <summary>Keeps a weapon's grip on the pilot's side of the spot that it will strike, for as long as that is carried.</summary>
public sealed class HeldTowardsPilot : Component
{
    /// <summary>Where the grip is when the pilot stands to the left of the spot.</summary>
    public required Vector2 Grip { get; init; }

    protected override void OnLateFrame()
    {
        if (Entity.Parent is not { Parent: not null } spot)
            return;
        var facing = new Vector2(spot.Position.X < spot.Root.Position.X ? -1 : 1, 1);
        (Entity.LocalPosition, Entity.LocalScale) = (Grip * facing, facing);
    }
}
