namespace Korvan.Content;

/// <summary>
/// Puts the pilot's gun into his hand, clear of his helmet. The drawn arm on its side gives way to one that reaches for
/// the grip. Only the picture and the flash move; shots start where they always do.
/// </summary>
public sealed class GunHand : Component
{
    private const string SideArm = "arm";

    /// <summary>Seen from the front or back, the one on the side that the body faces.</summary>
    private const string OuterArm = "arm-left";

    private const float SleeveLength = 1.7f;

    /// <summary>From the bore down to the hand.</summary>
    private const float GripDepth = 0.95f;

    /// <summary>The empty edge of a gun's picture, beyond the muzzle.</summary>
    private const float Margin = 0.3f;

    /// <summary>How far a gun's top may point at the body before the gun is turned over, so that the hand is between them.</summary>
    private const float TurnsOver = 0.5f;

    /// <summary>How much further ahead the hand is for a shot upwards, so that the gun passes the visor.</summary>
    private const float PastVisor = 1.9f;

    // Where the hand is in each view, from the middle of a body that faces right.
    private static readonly Vector2 Ahead = new(1.1f, -0.9f);
    private static readonly Vector2 InFront = new(1.7f, -0.6f);
    private static readonly Vector2 Behind = new(2.25f, 0.1f);

    public required Rig Figure { get; init; }
    public required Rig Gun { get; init; }
    public required Entity Flash { get; init; }

    /// <summary>A child of the figure, drawn from the shoulder to the right.</summary>
    public required SpriteRenderer Sleeve { get; init; }

    /// <summary>Another child of the figure.</summary>
    public required SpriteRenderer Fist { get; init; }

    protected override void OnLateFrame()
    {
        var holds = Gun.Renderer.Enabled && Gun.Size > 0;
        Sleeve.Enabled = Fist.Enabled = holds;
        foreach (var arm in (ReadOnlySpan<string>)[SideArm, OuterArm])
            Figure.SetSlotColor(arm, holds ? Color.Clear : Color.White);
        if (holds)
            Hold(Figure.View == RigView.Side);
    }

    private void Hold(bool fromSide)
    {
        var (body, gun) = (Figure.Entity, Gun.Entity);
        var middle = body.ToLocal(gun.Position);
        var aim = body.ToLocal(gun.ToWorld(Vector2.UnitX)) - middle;
        var top = body.ToLocal(gun.ToWorld(Maths.Up)) - middle;
        var hand = Figure.View switch
        {
            RigView.Front => InFront,
            RigView.Back => Behind,
            _ => Ahead + new Vector2(PastVisor * Maths.Clamp01(aim.Y), 0),
        };

        Gun.FlipY = !fromSide && top.X < -TurnsOver;
        Gun.Offset = gun.ToLocal(body.ToWorld(hand)) + new Vector2(0, Gun.FlipY ? -GripDepth : GripDepth);
        Flash.LocalPosition = new(Gun.LocalBounds.Max.X - Margin, Gun.Offset.Y);
        (Fist.Entity.LocalPosition, Fist.Entity.LocalAngle) = (hand, aim.Angle());
        Fist.SortingOrder = Gun.Renderer.SortingOrder;

        var shoulder = Figure.PlaceOf(fromSide ? SideArm : OuterArm);
        var reach = hand - shoulder;
        (Sleeve.Entity.LocalPosition, Sleeve.Entity.LocalAngle) = (shoulder, reach.Angle());
        Sleeve.Entity.LocalScale = new(reach.Length() / SleeveLength, 1);
        Sleeve.SortingOrder = fromSide ? 0 : -1;
    }
}
