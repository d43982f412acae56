namespace Korvan.Content;

/// <summary>
/// Moves the pilot's gun out to the side of his aim, where it would hang from his middle or be hidden by his helmet.
/// Only the picture and the flash move; shots start where they always do.
/// </summary>
public sealed class GunHand : Component
{
    /// <summary>From the body's axis to a hand.</summary>
    private const float Span = 1.5f;
    private const float PastHelmet = 2.9f;

    public required Rig Figure { get; init; }
    public required Rig Gun { get; init; }
    public required Entity Flash { get; init; }

    protected override void OnLateFrame()
    {
        Vector2 aim = Gun.Entity.Right,
            across = Gun.Entity.ToWorld(Maths.Up) - Gun.Entity.Position;
        var span = Figure.View switch
        {
            RigView.Front => Span,
            RigView.Back => PastHelmet,
            _ => PastHelmet * Maths.Clamp01(aim.Y),
        };
        var aside = across.X * aim.X < 0 ? -span : span;
        Gun.Offset = Gun.Offset with { Y = aside };
        Flash.LocalPosition = Flash.LocalPosition with { Y = aside };
    }
}
