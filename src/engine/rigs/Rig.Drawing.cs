namespace Korvan.Engine;

public sealed partial class Rig
{
    private const float FlinchStrength = 0.8f;
    private const float HitGlare = 1.4f;
    private const float DeathGlare = 2;

    /// <summary>The share of a death after which the parts have lost their colours, and cannot pass for the living.</summary>
    private const float CharredBy = 0.4f;

    /// <summary>A figure larger than this, in world units, flashes and flinches so much the less.</summary>
    private const float FullHitSize = 11;

    private static readonly Color FlashColor = new(0.53f, 0.82f, 0.94f, 1);
    private static readonly Color Charred = new(0.5f, 0.33f, 0.3f, 1);

    private Matrix3x2[] joints = [];
    private PartPose[] poses = [];

    /// <summary>The drawn figure's box in the object's own space.</summary>
    public Rect LocalBounds => Layout is { } layout ? layout.Bounds.Transformed(Placement) : default;

    /// <summary>The middle of the picture's top edge, as the whole figure now bobs and stretches, in the object's own space.</summary>
    public Vector2 Crown =>
        Layout is { } layout
            ? Vector2.Transform(
                new(layout.Bounds.Centre.X, layout.Bounds.Max.Y),
                PoseOfWhole(layout, MotionOf(layout)).About(Vector2.Zero) * Placement
            )
            : Offset;

    /// <summary>How far beyond <see cref="LocalBounds"/> the current clip may reach, as a share of its size.</summary>
    internal float Reach => Track.Clip?.Move is Move.Death or Move.Jump or Move.Collapse ? 1 : 0.15f;

    private RigLayout? Layout => look?.Sheet is { } sheet ? RigLayout.Of(sheet) : data?.Layout(View);

    private Matrix3x2 Placement =>
        Matrix3x2.CreateScale(Size, FlipY ? -Size : Size)
        * Matrix3x2.CreateRotation(float.DegreesToRadians(Angle))
        * Matrix3x2.CreateTranslation(Offset);

    private float HitShare => hitStrength * Math.Min(1, FullHitSize / (Layout!.Size * Size));

    /// <summary>The share of the pose that still comes from the previous clip.</summary>
    private float OutgoingWeight => blendLeft > 0 ? Ease.InOut.At(blendLeft / Moves.BlendIn(Track.Clip!.Move)) : 0;

    /// <summary>Draws the figure in its present pose under any transform, so that a menu can show it too.</summary>
    public void Draw(
        DrawList list,
        in Matrix3x2 transform,
        Color color,
        Blend blend = Blend.Normal,
        Color flash = default
    )
    {
        if (Layout is not { } layout)
            return;
        Solve(layout);
        var place = Placement * transform;
        color = color * Tint * (look?.Tint ?? Color.White) * Flash();
        foreach (var part in layout.Parts)
        {
            if (!Shows(part))
                continue;
            var (light, alpha) = (Math.Max(0, poses[part.Index].Brightness), poses[part.Index].Alpha);
            var tint = color * new Color(light, light, light, alpha);
            if (slotColors != null && slotColors.TryGetValue(part.Id, out var slot))
                tint *= slot;
            if (tint.A > 0)
                list.Sprite(
                    part.Sprite,
                    Matrix3x2.CreateTranslation(part.Pivot) * joints[part.Index] * place,
                    new Paint(tint, blend, flash)
                );
        }
    }

    /// <summary>Where a part's pivot is in the present pose, in the object's own space.</summary>
    public Vector2 PlaceOf(string partId)
    {
        var layout = Layout!;
        Solve(layout);
        foreach (var part in layout.Parts)
        {
            if (part.Id == partId)
                return Vector2.Transform(part.Pivot, joints[part.Index] * Placement);
        }
        throw new ArgumentException($"The rig '{data?.Sheet}' has no part '{partId}'.", nameof(partId));
    }

    /// <summary>What brightens the figure while it is hit or swells to burst, and chars its flying parts; otherwise white.</summary>
    private Color Flash()
    {
        var dying = Track.Clip?.Move == Move.Death;
        if (dying && Track.Progress() >= Moves.DeathSwell)
            return Color.Lerp(Color.White, Charred, Ease.Out.Between(Moves.DeathSwell, CharredBy, Track.Progress()));
        if (!dying && Skin != RigSkin.Hit)
            return Color.White;
        // A large figure is under fire for most of its fight, and must keep its colours meanwhile.
        var smallness = Math.Min(1, FullHitSize / (Layout!.Bounds.Height * Size));
        var glare = dying ? DeathGlare : HitGlare * hitStrength * smallness * smallness;
        return new Color(1 + glare * FlashColor.R, 1 + glare * FlashColor.G, 1 + glare * FlashColor.B, 1);
    }

    private bool Shows(RigPart part) =>
        look?.Shows(part) ?? (part.Variant is null or RigSkin.Default or "base" && !part.Hidden);

    private void Solve(RigLayout layout)
    {
        if (joints.Length < layout.Parts.Length)
            (joints, poses) = (new Matrix3x2[layout.Parts.Length], new PartPose[layout.Parts.Length]);

        var motion = MotionOf(layout);
        var figure = PoseOfWhole(layout, motion);
        var whole = figure.About(Vector2.Zero);
        var planted = Matrix3x2.CreateScale(Math.Clamp(1 + motion.Now.Grow, 0, 1));
        foreach (var part in layout.ParentsFirst)
        {
            var pose = WithKeys(part.Id, motion.Of(part));
            pose.Alpha *= part.Parent == null ? figure.Alpha : poses[part.Parent.Index].Alpha;
            poses[part.Index] = pose;
            joints[part.Index] =
                pose.About(part.Pivot)
                * (
                    part.Role == PartRole.Still ? planted
                    : RidesOnParent(part) ? joints[part.Parent!.Index]
                    : whole
                );
        }

        if (Track.Clip?.Move == Move.Death && Track.Progress() > Moves.DeathSwell)
            ThrowParts(layout);
    }

    private PartMotion MotionOf(RigLayout layout) =>
        new(StanceAt(0), StanceAt(PartMotion.Lag), layout.Size, clock, spin, travel);

    private PartPose PoseOfWhole(RigLayout layout, in PartMotion motion) =>
        WithKeys(RigClip.Whole, motion.Whole(layout.Bounds.Height));

    private void ThrowParts(RigLayout layout)
    {
        var flight = Ease.Linear.Between(Moves.DeathSwell, 1, Track.Progress());
        foreach (var part in layout.ParentsFirst)
        {
            var staysOn = part.Parent != null && part.Role is PartRole.Eye or PartRole.Rigid or PartRole.Flame;
            joints[part.Index] = staysOn
                ? joints[part.Parent!.Index]
                : Scatter.Fly(part, joints[part.Index], flight, layout.Size);
        }
    }

    /// <summary>Legs ignore the bobbing of the body above them, and whatever stands on a base moves without it.</summary>
    private static bool RidesOnParent(RigPart part) =>
        part.Parent is { Role: not PartRole.Still } parent && !(part.Role == PartRole.Leg && parent.Parent == null);

    private PartPose WithKeys(string part, PartPose pose)
    {
        var weight = OutgoingWeight;
        if (weight > 0)
            outgoing.Clip?.AddKeys(part, outgoing.Progress(), weight, ref pose);
        Track.Clip?.AddKeys(part, Track.Progress(), 1 - weight, ref pose);
        return pose;
    }

    private Stance StanceAt(float ago)
    {
        var stance = StanceOf(Track, ago);
        if (blendLeft > 0)
            stance = Stance.Lerp(stance, StanceOf(outgoing, ago), OutgoingWeight);
        if (flinchLeft > 0)
        {
            var flinch = FlinchStrength * HitShare * Ease.In.At(flinchLeft / FlinchSeconds);
            stance.Stretch -= 0.12f * flinch;
            stance.Lean -= data!.Motion == Motion.Grounded ? 0 : 9 * flinch;
        }
        return stance;
    }

    private Stance StanceOf(RigTrack track, float ago)
    {
        if (track.Clip is not { } clip)
            return default;
        var stance = Moves.At(clip.Move, data!.Motion, track.Progress(ago), clock - ago);
        if (clip.Strength != 1)
            stance *= clip.Strength;
        if (clip.Move is Move.Collapse or Move.Spin)
            return stance;

        // Seen from the front or back, a lean would read as a sideways tilt.
        if (View != RigView.Side)
            (stance.Lean, stance.Push, stance.Stride, stance.Step) = (
                3 * stance.Stride,
                0,
                0.35f * stance.Stride,
                1.8f * stance.Step
            );
        else if (data.Motion == Motion.Grounded && clip.Move != Move.Walk)
            (stance.Lean, stance.Push) = (0.3f * stance.Lean, 0.4f * stance.Push);
        return stance;
    }
}
