/*
 * Turns two samples of a stance, plus the rig's running clocks, into one PartPose per part, and
 * keeps no state between calls. Rig.Solve uses Whole for the figure, then Of for each part,
 * parents first; it adds the clip's keys to each result and multiplies it into the matrix of
 * whatever the part rides on. Angles and offsets here are therefore relative to that carrier, and
 * must not repeat motion it already passes down. Terms read from Now move with the body, while
 * those from Late, Drag and Whip trail it.
 */
namespace Korvan.Engine;

/// <summary>Turns a stance into the pose of each part, by its role.</summary>
/// <param name="Now">The stance at this moment.</param>
/// <param name="Late">The stance a moment ago, which loose parts still follow.</param>
/// <param name="Size">The figure's size in world units.</param>
/// <param name="Clock">Seconds of the rig's life, for motion that belongs to no clip.</param>
/// <param name="Spin">Degrees that halos and gears have turned.</param>
/// <param name="Travel">Degrees that wheels have turned.</param>
internal readonly record struct PartMotion(Stance Now, Stance Late, float Size, float Clock, float Spin, float Travel)
{
    /// <summary>
    /// In seconds. Rig samples the clips a second time this far back to get Late, so no history of
    /// past poses is stored.
    /// </summary>
    public const float Lag = 0.08f;

    /// <summary>A figure taller than this is mostly face, which a full squash would distort.</summary>
    private const float BossHeight = 18;
    private const float BossSquash = 0.08f;

    /// <summary>How far a loose part is left behind by the body.</summary>
    private Vector2 Drag =>
        new Vector2(
            Late.Push - Now.Push,
            Late.Lift + Late.Bob - Now.Lift - Now.Bob + 0.3f * (Late.Stretch - Now.Stretch)
        ) * Size;

    /// <summary>The degrees by which a loose part is left behind.</summary>
    private float Whip => Math.Clamp(Now.Lean - Late.Lean + 120 * (Now.Push - Late.Push), -25, 25);

    /// <summary>The pose of the figure as a whole, about its ground point.</summary>
    public PartPose Whole(float height)
    {
        // Only squashing is limited: at a Stretch of -0.2 a tall figure keeps 0.92 of its height,
        // a small one 0.8. The power below needs a result above zero.
        var stretch = 1 + (height > BossHeight ? Math.Max(Now.Stretch, -BossSquash) : Now.Stretch);
        // Width falls as height grows, so the figure seems to keep its bulk: a stretch of 1.2
        // gives a width of about 0.88. A Grow below -1 stops at nothing instead of turning the
        // figure inside out.
        return new PartPose
        {
            Offset = new Vector2(Now.Push, Now.Lift) * Size,
            Angle = -Now.Lean,
            Scale = new Vector2((1 - Now.Turn) / MathF.Pow(stretch, 0.7f), stretch) * Math.Max(0, 1 + Now.Grow),
        };
    }

    /// <summary>
    /// A Body inside another moving part falls through to the neutral pose, since it inherits the
    /// bob and would otherwise bob twice. Use new() and not default for a neutral pose: only the
    /// constructor sets scale, alpha and brightness to 1.
    /// </summary>
    public PartPose Of(RigPart part) =>
        part.Role switch
        {
            PartRole.Body when part.Parent?.Role is null or PartRole.Still => new()
            {
                Offset = new(0, Now.Bob * Size),
                Angle = 0.5f * Now.Roll,
            },
            PartRole.Chest => new() { Offset = new(0, 0.5f * Late.Bob * Size), Angle = Now.Roll - 4 * Now.Strike },
            PartRole.Head => new()
            {
                Offset = Vector2.Clamp(0.5f * Drag, new(-0.025f * Size), new(0.025f * Size)),
                Angle = -Now.Nod,
            },
            PartRole.Jaw => Jaw(part),
            PartRole.Eye => new()
            {
                Scale = new(1 + 0.3f * Math.Max(Now.Flare, -0.4f)),
                Brightness = 1 + 0.8f * Now.Flare + 0.1f * Sway(part, 0.9f),
            },
            PartRole.Leg => new()
            {
                Angle = 30 * Now.Stride * part.Beat,
                Offset = new(0, 0.035f * Size * Math.Max(0, Now.Step * part.Beat)),
            },
            PartRole.Arm => Arm(part),
            PartRole.Hand => Hand(part),
            PartRole.Weapon => Weapon(part),
            PartRole.Blade => new() { Angle = 35 * Now.Raise - 85 * Now.Strike + 2 * Sway(part, 0.6f) },
            PartRole.Cloth => new()
            {
                Angle =
                    -Whip
                    - 13 * Late.Wind
                    + 5 * Sway(part, 0.7f)
                    + 8 * Late.Wind * Sway(part, 3.4f)
                    + 9 * Late.Roll / 3,
            },
            PartRole.Crest => Crest(part),
            PartRole.Wing => new()
            {
                Angle = Outward(part) * (18 * Moves.Wave(Clock * 3) * Math.Clamp(1 + Now.Flare, 0, 1) + 6 * Now.Raise),
            },
            PartRole.Spinner => new()
            {
                Angle = Spin * part.Beat,
                Scale = new(1 + 0.08f * Late.Flare),
                Brightness = 1 + 0.2f * Now.Flare,
            },
            PartRole.Wheel => new() { Angle = -Travel },
            PartRole.Float => Floating(part),
            PartRole.Flame => Flame(part),
            PartRole.Lid => part.Side == 0
                ? new() { Offset = new(0, 0.22f * Size * Now.Open), Scale = new(1, 1 - 0.25f * Now.Open) }
                : new() { Angle = -part.Side * 75 * Now.Open },
            PartRole.Door => new()
            {
                Scale = Vector2.Max(Vector2.Zero, part.Side == 0 ? new(1, 1 - Now.Open) : new(1 - Now.Open, 1)),
            },
            _ => new(),
        };

    /// <summary>
    /// A part on the middle line has a Side of 0, which would cancel its motion, so its Beat gives
    /// the direction instead.
    /// </summary>
    private static int Outward(RigPart part) => part.Side == 0 ? part.Beat : part.Side;

    /// <summary>
    /// Runs on the rig's clock, not the clip's progress, so swaying carries on through a change of
    /// clip; Quirk shifts the phase from part to part.
    /// </summary>
    private float Sway(RigPart part, float hertz) => Moves.Wave(Clock * hertz + part.Quirk);

    private PartPose Jaw(RigPart part) =>
        part.Side == 0
            ? new() { Offset = new(0, -0.05f * Size * Now.Mouth) }
            : new() { Angle = -part.Side * 24 * Now.Mouth };

    private PartPose Arm(RigPart part)
    {
        // Adding Lean offsets the whole figure's turn of -Lean, so an aiming arm holds its
        // direction while the body tips.
        if (part.Aims)
            return new()
            {
                Angle = 4 * Now.Stride + 8 * Now.Raise + Now.Lean,
                Offset = new(-0.03f * Size * Now.Kick, 0),
            };
        // A lower arm also inherits the upper arm's turn, so it adds only half: a Strike of 1 on
        // the outward side gives 50 degrees, then 25 more.
        var share = part.Parent?.Role == PartRole.Arm ? 0.5f : 1;
        // Raise mirrors between the sides, but a strike turns both arms the same way, by different
        // amounts.
        var strike = Outward(part) > 0 ? 50 : 20;
        return new()
        {
            Angle = share * (Outward(part) * 38 * Now.Raise + strike * Now.Strike - 22 * Now.Stride * part.Beat),
        };
    }

    private PartPose Hand(RigPart part)
    {
        // The arm already carries this hand, so it only turns, and from Late, which makes the
        // wrist follow the arm.
        if (part.Parent?.Role == PartRole.Arm)
            return new() { Angle = Outward(part) * 16 * Late.Raise + 18 * Late.Strike - 10 * Late.Stride * part.Beat };
        // A share of the figure's size, unlike Drag, which is already in world units. Strike comes
        // from Now so that the blow keeps time with the body.
        var reach = new Vector2(
            part.Side * 0.04f * Late.Raise + 0.14f * Now.Strike,
            0.17f * Late.Raise + 0.018f * Sway(part, 0.55f)
        );
        return new()
        {
            Offset = Drag + reach * Size,
            Angle = part.Side * 16 * Late.Raise - 22 * Now.Strike + 4 * Sway(part, 0.4f),
            Scale = new(1 + 0.15f * Math.Max(0, Now.Strike)),
        };
    }

    /// <summary>A weapon on the body's axis points up, one on a hanging arm points down, and any other points forward.</summary>
    private PartPose Weapon(RigPart part)
    {
        var (shorter, wider) = (1 - 0.14f * Now.Kick, 1 + 0.16f * Now.Kick);
        // A hanging weapon's length runs along Y, so the recoil shortens Y here and X in the
        // forward case below.
        if (part.Parent is { Role: PartRole.Arm, Aims: false })
            return Hand(part) with { Scale = new(wider, shorter) };
        return part.Side == 0 && part.Parent != null
            ? new() { Scale = new(wider, shorter), Angle = 0.3f * Whip }
            : new()
            {
                Scale = new(shorter, wider),
                Offset = new(-0.04f * Size * Now.Kick, 0),
                Angle = 7 * Now.Kick,
            };
    }

    /// <summary>
    /// Dividing Drag.Y by Size makes the spread in degrees independent of the figure's size; Size
    /// must not be 0. A Side of 0 drops the spread and swells with Flare instead.
    /// </summary>
    private PartPose Crest(RigPart part) =>
        new()
        {
            Angle =
                0.5f * Whip
                + 3 * Late.Wind
                + 1.5f * Sway(part, 0.7f)
                + part.Side * (10 * Late.Raise + 60 * Drag.Y / Size),
            Scale = new(part.Side == 0 ? 1 + 0.12f * Late.Flare : 1),
        };

    private PartPose Floating(RigPart part) =>
        new()
        {
            Offset =
                Drag
                + new Vector2(
                    0.02f * Sway(part, 0.37f) + part.Side * 0.1f * Late.Strike,
                    0.035f * Sway(part, 0.6f) + 0.08f * Late.Raise
                ) * Size,
            Angle = 7 * Sway(part, 0.45f),
            Brightness = 1 + 0.4f * Now.Flare,
        };

    private PartPose Flame(RigPart part)
    {
        // Two unequal rates keep the flicker from looking like a plain pulse. Width takes the
        // opposite sign, so 0.1 gives a flame 1.1 tall and 0.94 wide.
        var flicker = 0.08f * Sway(part, 7.3f) + 0.07f * Sway(part, 2.9f);
        return new()
        {
            Scale = new Vector2(1 - 0.6f * flicker, 1 + flicker) * (1 + 0.35f * Now.Flare),
            Angle = 4 * Sway(part, 1.9f) + 10 * Now.Wind,
        };
    }
}
