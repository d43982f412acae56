namespace Korvan.Content;

/// <summary>
/// Shows a Korvan's gun as one of its two arms. The drawn arm on the gun's side gives way to an upper arm, which turns
/// about the shoulder so that the gun, as its forearm, lies along the line of fire. Out of a fight it is carried low.
/// </summary>
public sealed class GunArm : Component
{
    private const string Near = "arm-near";
    private const string Far = "arm-far";

    /// <summary>From the shoulder to the elbow.</summary>
    private const float UpperLength = 2.6f;

    /// <summary>The more the elbow bends, the further the gun slides out, which keeps it off the chest.</summary>
    private const float Slide = 0.4f;

    /// <summary>How long the gun stays up after a shot with no enemy about.</summary>
    private const float AlertSeconds = 1.2f;
    private const float RaisingSpeed = 12;
    private const float LoweringSpeed = 3;

    /// <summary>Below the horizontal, seen from the side and from the front or back.</summary>
    private const float CarriedAngle = 28;
    private const float HangingAngle = 62;

    /// <summary>From the right shoulder to its elbow, seen from behind: clear of the shoulder's plate, which would hide the arm.</summary>
    private static readonly Vector2 ElbowFromBehind = new(2.1f, -0.3f);

    /// <summary>From the right shoulder to its elbow, with the gun carried low.</summary>
    private static readonly Vector2 LoweredElbow = new(0.6f, -2.5f);

    private float alertLeft;
    private float raised = 1;

    public required HeroPose Pose { get; init; }
    public required Rig Figure { get; init; }
    public required Rig Forearm { get; init; }

    /// <summary>A child of the figure, drawn from the shoulder to the right.</summary>
    public required Entity UpperArm { get; init; }

    /// <summary>The drawn arm that the gun stands in for, or null while the gun is put away.</summary>
    public string? Replaced { get; private set; }

    protected override void OnLateFrame()
    {
        var onFarSide = Figure.View == RigView.Side || Pose.GunSide * Figure.Entity.Scale.X > 0;
        UpperArm.Active = Forearm.Renderer.Enabled && Figure.Renderer.Enabled;
        Replaced =
            !Forearm.Renderer.Enabled ? null
            : onFarSide ? Far
            : Near;
        Figure.SetSlotColor(Near, Replaced == Near ? Color.Clear : Color.White);
        Figure.SetSlotColor(Far, Replaced == Far ? Color.Clear : Color.White);
        TakeHeed();
        if (Replaced != null)
            Reach(Figure.PlaceOf(Replaced));
    }

    private void TakeHeed()
    {
        alertLeft =
            Combat.IsOn || Input.Held("Attack") || Input.Held("SubAttack") ? AlertSeconds : alertLeft - Time.Delta;
        raised = Maths.MoveTowards(
            raised,
            alertLeft > 0 ? 1 : 0,
            (alertLeft > 0 ? RaisingSpeed : LoweringSpeed) * Time.Delta
        );
    }

    private void Reach(Vector2 shoulder)
    {
        var (body, gun) = (Figure.Entity, Forearm.Entity);

        // In the gun's own space the line of fire is the x axis.
        var start = gun.ToLocal(body.ToWorld(shoulder));
        var drop = Math.Clamp(-start.Y, -UpperLength, UpperLength);
        var elbow = start + new Vector2(MathF.Sqrt(UpperLength * UpperLength - drop * drop), drop);
        var upper = body.ToLocal(gun.ToWorld(elbow)) - shoulder;

        if (Figure.View == RigView.Back)
        {
            upper = ElbowFromBehind * new Vector2(MathF.Sign(shoulder.X), 1);
            (elbow, drop) = (gun.ToLocal(body.ToWorld(shoulder + upper)), 0);
        }
        var (upperAngle, barrelAngle) = (upper.Angle(), 0f);
        if (raised < 1)
        {
            var low = Ease.InOut.At(1 - raised);
            var side = Pose.GunSide * body.Scale.X;
            upperAngle = Maths.LerpAngle(upperAngle, (LoweredElbow * new Vector2(side, 1)).Angle(), low);
            elbow = gun.ToLocal(body.ToWorld(shoulder + UpperLength * Maths.Direction(upperAngle)));
            var fall = Maths.Direction(Figure.View == RigView.Side ? -CarriedAngle : -HangingAngle);
            var carried = gun.ToLocal(gun.Position + fall * new Vector2(Pose.GunSide, 1));
            barrelAngle = Maths.LerpAngle(0, carried.Angle(), low);
            drop *= raised;
        }
        Forearm.Angle = barrelAngle;
        Forearm.Offset = elbow + Slide * MathF.Abs(drop) * Maths.Direction(barrelAngle);
        UpperArm.LocalPosition = shoulder;
        UpperArm.LocalAngle = upperAngle;
    }
}
