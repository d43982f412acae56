/*
 * Computes a rig's stance from a move, its motion and the share of the clip that has passed. A
 * stance is a set of offsets from the drawn pose, so the default one is rest and multiplying by a
 * factor fades a stance in or out. At picks the recipe: it scales or blends the fixed stances
 * below by easing curves, or builds one from waves and humps, with Idle, Walk and Jump worked out
 * apart. Everything follows from the arguments alone, so a clip can be sampled at any point and in
 * any order.
 */
namespace Korvan.Engine;

/// <summary>The stance that each <see cref="Move"/> takes over its clip.</summary>
internal static class Moves
{
    /// <summary>The share of a death spent swelling, before the parts fly.</summary>
    public const float DeathSwell = 0.15f;

    /// <summary>
    /// Mostly opposite in sign to Lunging, so an attack that follows swings through rest: Lean goes
    /// from -12 to 13. WindUp reaches this stance at 0.7 of the clip and holds it, while its
    /// trembling Roll has died away by 0.8.
    /// </summary>
    private static readonly Stance Coiled = new(
        Push: -0.06f,
        Lean: -12,
        Stretch: -0.11f,
        Nod: -7,
        Raise: 1,
        Strike: -0.6f,
        Kick: -0.6f,
        Mouth: 0.45f,
        Flare: 1
    );
    /// <summary>
    /// The peak of an attack, reached at 0.18 of the clip: about 0.06 s of the usual 0.32.
    /// </summary>
    private static readonly Stance Lunging = new(
        Push: 0.13f,
        Lean: 13,
        Stretch: 0.15f,
        Nod: 7,
        Stride: 0.7f,
        Raise: 0.25f,
        Strike: 1,
        Kick: 1,
        Mouth: 1,
        Flare: 0.8f,
        Wind: 0.8f
    );
    private static readonly Stance Recoiling = new(
        Push: -0.04f,
        Lean: -5,
        Stretch: 0.07f,
        Nod: -4,
        Raise: 0.35f,
        Kick: 1,
        Mouth: 1,
        Flare: 0.8f
    );
    /// <summary>
    /// Slam reaches this at 0.42 of the clip, hangs there until 0.5, and is down in Crouched by
    /// 0.6.
    /// </summary>
    private static readonly Stance Reared = new(
        Lift: 0.22f,
        Lean: -6,
        Stretch: 0.14f,
        Nod: -6,
        Raise: 1.7f,
        Strike: -0.5f,
        Mouth: 0.6f,
        Flare: 1
    );
    /// <summary>
    /// Shared by Slam and Jump, so a change shows in both. After a slam it is multiplied by Settle,
    /// which dips to about -0.3, so the squash of -0.22 rebounds to a stretch of about 0.07 before
    /// rest.
    /// </summary>
    private static readonly Stance Crouched = new(
        Stretch: -0.22f,
        Bob: -0.02f,
        Nod: 5,
        Raise: -0.45f,
        Strike: 0.3f,
        Mouth: 0.5f,
        Flare: 0.4f
    );
    /// <summary>
    /// The base of Recover, Stun and Sleep. The last two replace some values and keep the others,
    /// so a new value here shows in them too unless they override it.
    /// </summary>
    private static readonly Stance Slumped = new(
        Lean: 6,
        Stretch: -0.08f,
        Bob: -0.025f,
        Nod: 12,
        Raise: -0.35f,
        Mouth: 0.35f,
        Flare: -0.7f
    );
    /// <summary>
    /// Hit snaps to this and back. Collapse passes through it on the way down.
    /// </summary>
    private static readonly Stance Struck = new(
        Push: -0.04f,
        Lean: -9,
        Stretch: -0.12f,
        Nod: -8,
        Raise: 0.5f,
        Mouth: 0.7f
    );

    /// <summary>
    /// A looping move must give the same stance at t = 0 and t = 1, or it jerks at the seam. Those
    /// listed do so by using constants and waves with whole numbers of turns; their tremors run on
    /// the clock instead and do not restart with the clip.
    /// </summary>
    public static bool Loops(Move move) =>
        move
            is Move.Still
                or Move.Idle
                or Move.Walk
                or Move.Hover
                or Move.Cast
                or Move.Stun
                or Move.Sleep
                or Move.Dash
                or Move.Opened
                or Move.Talk
                or Move.Shake
                or Move.Agony
                or Move.Spin
                or Move.Hidden;

    /// <summary>
    /// The usual length only: At works in shares of a clip, so another length just stretches the
    /// move. Hover and a hovering Idle share a stance and therefore a length. Auto is not resolved
    /// here or in At, and takes the same branches as Walking.
    /// </summary>
    public static float Duration(Move move, Motion motion) =>
        move switch
        {
            Move.Idle => motion == Motion.Hovering ? 1.8f : 1.4f,
            Move.Walk => motion switch
            {
                Motion.Heavy => 0.8f,
                Motion.Hovering => 1.2f,
                _ => 0.42f,
            },
            Move.Hover => 1.8f,
            Move.Sleep => 2.6f,
            Move.WindUp => motion == Motion.Heavy ? 0.7f : 0.45f,
            Move.Attack or Move.Dash => 0.32f,
            Move.Shoot or Move.Hit => 0.2f,
            Move.Vanish or Move.Close => 0.3f,
            Move.Spawn or Move.Open or Move.Bounce or Move.Recover or Move.Spin => 0.5f,
            Move.Death or Move.Collapse => 0.7f,
            _ => 0.9f,
        };

    /// <summary>Seconds over which a move takes over from the one before; sudden moves cut in.</summary>
    public static float BlendIn(Move move) =>
        move switch
        {
            Move.Spawn or Move.Hidden => 0,
            Move.Attack or Move.Shoot or Move.Hit or Move.Death => 0.04f,
            _ => 0.11f,
        };

    /// <summary>How fast halos and gears turn, against their speed at rest.</summary>
    public static float Excitement(Move move) =>
        move switch
        {
            Move.WindUp
            or Move.Cast
            or Move.Attack
            or Move.Slam
            or Move.Spin
            or Move.Dash
            or Move.Open
            or Move.Close
            or Move.Agony
            or Move.Bounce => 6,
            Move.Stun or Move.Sleep or Move.Collapse or Move.Death => 0,
            _ => 1,
        };

    /// <summary>The stance at <paramref name="t"/> (0..1) of a move; <paramref name="clock"/> times tremors.</summary>
    public static Stance At(Move move, Motion motion, float t, float clock)
    {
        var wave = Wave(t);
        // Driven by the clock rather than t, so that stretching a clip does not slow the shaking.
        var tremor = Wave(clock * 13);
        // Where a recipe has stages, they must agree at the join: Slam's both give Crouched in
        // full at 0.6, because Settle starts at 1. Clips that lead into a held state end on its
        // key value: Open ends at Open = 1, as in Opened, and Vanish at Grow = -1, as in Hidden.
        return move switch
        {
            Move.Idle => Idle(motion, t),
            Move.Hover => Idle(Motion.Hovering, t),
            Move.Walk => Walk(motion, t),
            Move.WindUp => (Coiled * Ease.Out.Between(0, 0.7f, t)) with { Roll = 2.5f * tremor * Hump(t / 0.8f) },
            Move.Attack => Lunging * Snap(t, 0.18f),
            Move.Shoot => Recoiling * Snap(t, 0.12f),
            Move.Cast => new(
                Lift: 0.03f + 0.015f * wave,
                Push: 0.005f * tremor,
                Stretch: 0.06f,
                Nod: -5,
                Raise: 1.3f + 0.2f * wave,
                Kick: 0.2f * tremor,
                Mouth: 0.85f + 0.15f * tremor,
                Flare: 1,
                Wind: 0.3f
            ),
            Move.Slam => t < 0.6f
                ? Stance.Lerp(Reared * Ease.Out.Between(0, 0.42f, t), Crouched, Ease.In.Between(0.5f, 0.6f, t))
                : Crouched * Settle((t - 0.6f) / 0.4f),
            Move.Jump => Jump(t),
            Move.Recover => (Slumped * (1 - Ease.InOut.Between(0.45f, 1, t))) with { Roll = 4 * Wave(t * 2) * (1 - t) },
            Move.Stun => Slumped with { Lean = 7 * wave, Roll = 4 * Wave(t - 0.15f), Nod = 5 + 12 * Wave(t - 0.2f) },
            Move.Sleep => Slumped with { Lean = 0, Stretch = -0.06f + 0.015f * wave, Mouth = 0, Flare = -1 },
            Move.Hit => Struck * Snap(t, 0.15f),
            Move.Spawn => new(
                Grow: Ease.OutBack.Between(0, 0.45f, t) - 1,
                Stretch: 0.45f * Settle(t),
                Lift: 0.12f * Hump(t / 0.45f),
                Raise: Hump(t),
                Mouth: Hump(t),
                Flare: 1 - t
            ),
            Move.Vanish => new(
                Grow: -Ease.In.Between(0.3f, 1, t),
                Stretch: -0.2f * Hump(t / 0.4f) + 0.9f * Ease.In.Between(0.3f, 1, t),
                Raise: t,
                Flare: 1
            ),
            Move.Dash => new(
                Lift: 0.03f,
                Lean: 17,
                Stretch: -0.13f,
                Nod: -4,
                Stride: 1.2f * wave,
                Step: Wave(t + 0.25f),
                Strike: -0.7f,
                Mouth: 0.4f,
                Flare: 0.7f,
                Wind: 1.4f
            ),
            Move.Death => (new Stance(Grow: 0.15f, Raise: 0.6f, Mouth: 1) * Ease.Out.Between(0, DeathSwell, t)) with
            {
                Flare = t < DeathSwell ? 1 : -1,
            },
            Move.Collapse => Stance.Lerp(
                Struck * Ease.Out.Between(0, 0.15f, t),
                new(Stretch: -0.05f, Bob: -0.13f, Roll: 14, Nod: 36, Raise: -0.2f, Flare: -1),
                Fall(t)
            ),
            Move.Open => new(
                Stretch: -0.12f * Hump(t / 0.3f) + 0.1f * Hump((t - 0.3f) / 0.4f),
                Open: Ease.OutBack.Between(0.2f, 1, t),
                Flare: Hump(t)
            ),
            Move.Opened => new(Open: 1),
            Move.Close => new(Stretch: -0.07f * Hump((t - 0.6f) / 0.4f), Open: 1 - Fall(t)),
            Move.Bounce => new(
                Stretch: -0.16f * Wave(t * 1.5f) * (1 - t),
                Lift: 0.05f * Hump((t - 0.3f) / 0.4f),
                Raise: 0.8f * Hump(t),
                Mouth: Hump(t),
                Flare: Hump(t)
            ),
            Move.Talk => Idle(motion, t) with
            {
                Nod = 4 * Wave(t * 2),
                Mouth = 0.35f + 0.35f * Wave(t * 4),
                Raise = 0.25f + 0.2f * wave,
            },
            Move.Shake => new(
                Push: 0.018f * tremor,
                Lean: 2 * Wave(clock * 9),
                Roll: 2 * tremor,
                Mouth: 0.5f,
                Flare: 0.6f
            ),
            Move.Agony => new(
                Lift: 0.05f,
                Push: 0.012f * tremor,
                Lean: 5 * wave - 3,
                Stretch: 0.06f,
                Roll: 3 * tremor,
                Nod: 9 * Wave(2 * t) - 8,
                Stride: 0.4f * Wave(2 * t),
                Raise: 1.2f + 0.5f * Wave(3 * t),
                Mouth: 1.3f,
                Flare: 1 + 0.4f * tremor,
                Wind: 1
            ),
            Move.Spin => new(Turn: 1 - Wave(t + 0.25f), Lift: 0.03f, Raise: 1, Flare: 0.7f, Wind: 1),
            Move.Hidden => new(Grow: -1),
            _ => default,
        };
    }

    /// <summary>A sine that repeats every whole turn.</summary>
    public static float Wave(float turns) => float.SinPi(2 * turns);

    /// <summary>An arc from 0 up to 1 and back over 0..1, and 0 outside.</summary>
    public static float Hump(float t) => t is > 0 and < 1 ? 4 * t * (1 - t) : 0;

    /// <summary>Drops from 0 to 1, lands at 0.65 and bounces once.</summary>
    private static float Fall(float t) => Ease.In.Between(0, 0.65f, t) - 0.1f * Hump((t - 0.65f) / 0.35f);

    /// <summary>Springs from 1 to rest, swinging a little past it.</summary>
    private static float Settle(float t) => float.CosPi(2.2f * t) * (1 - t) * (1 - t);

    /// <summary>
    /// Rises from 0 to 1 at the peak, then returns to 0 by the end of the clip. Any overshoot of
    /// OutBack comes out below 0, which carries the stance past rest to the opposite side. The peak
    /// must lie strictly between 0 and 1.
    /// </summary>
    private static float Snap(float t, float peak) =>
        t < peak ? Ease.Out.At(t / peak) : 1 - Ease.OutBack.At(Ease.InOut.Between(peak, 1, t));

    /// <summary>
    /// Also serves Hover, Talk and the hovering walk. The small shifts make parts follow one
    /// another: in the last branch Stretch peaks at t = 0.25, Raise at 0.35 and Nod at 0.4.
    /// </summary>
    private static Stance Idle(Motion motion, float t) =>
        motion switch
        {
            Motion.Hovering => new(
                Lift: 0.04f + 0.04f * Wave(t),
                Lean: 1.5f * Wave(t - 0.25f),
                Stretch: 0.015f * Wave(t + 0.25f),
                Nod: 2 * Wave(t - 0.1f),
                Raise: 0.12f * Wave(t - 0.15f)
            ),
            Motion.Grounded => default,
            _ => new(
                Bob: 0.014f * Wave(t) - 0.006f,
                Stretch: 0.018f * Wave(t),
                Nod: 1.5f * Wave(t - 0.15f),
                Raise: 0.06f + 0.07f * Wave(t - 0.1f),
                Mouth: 0.08f + 0.08f * Wave(t)
            ),
        };

    private static Stance Walk(Motion motion, float t)
    {
        // One clip is a full cycle of two steps. The second wave runs a quarter turn ahead: at t =
        // 0 stride is 0 and step 1, at t = 0.25 stride is 1 and step 0.
        var (stride, step) = (Wave(t), Wave(t + 0.25f));
        // Peaks twice a cycle, when stride is 0, and falls to 0 at full stride, so the rig rises
        // once for each step.
        var bounce = Math.Abs(step);
        // The amounts taken from bounce decide where the movement centres: Heavy's Bob runs from
        // -0.02 to only 0.005, which keeps its weight low.
        return motion switch
        {
            Motion.Hovering => Idle(motion, t) with { Lean = 8 + 2 * stride, Strike = -0.25f, Wind = 0.8f },
            Motion.Grounded => new(Lift: 0.05f * bounce, Lean: 5 * stride, Stretch: 0.1f * (bounce - 0.5f), Wind: 0.5f),
            Motion.Heavy => new(
                Lift: 0.012f * bounce,
                Bob: 0.025f * (bounce - 0.8f),
                Lean: 2 + 1.5f * step,
                Roll: 3 * stride,
                Stride: 0.47f * stride,
                Step: step,
                Raise: 0.1f,
                Wind: 0.35f
            ),
            _ => new(
                Lift: 0.04f * bounce,
                Lean: 5,
                Stretch: 0.07f * (bounce - 0.55f),
                Roll: 2 * stride,
                Nod: 2.5f * Wave(2 * t - 0.1f),
                Stride: stride,
                Step: step,
                Raise: 0.15f,
                Wind: 0.7f
            ),
        };
    }

    private static Stance Jump(float t)
    {
        // Dividing by 0.22 rather than 0.2 leaves the crouch a third in force at take-off:
        // Hump(0.91) is about 0.33. It is deepest at t = 0.11.
        if (t < 0.2f)
            return Crouched * Hump(t / 0.22f);
        // Mirrors the take-off: the landing starts a third crouched, is deepest at 0.89 and
        // reaches rest at 1.
        if (t > 0.8f)
            return Crouched * Hump((t - 0.78f) / 0.22f);
        // Spans the flight from 0.2 to 0.8, with its top at 0.5.
        var height = Hump((t - 0.2f) / 0.6f);
        // Stretch is greatest on leaving and meeting the ground and 0 at the top, while Lean tips
        // steadily from -9 to 9.
        return new(
            Lift: 0.7f * height,
            Stretch: 0.18f * (1 - height),
            Lean: 30 * (t - 0.5f),
            Stride: 0.6f * height,
            Raise: 1.2f * height,
            Flare: height
        );
    }
}
