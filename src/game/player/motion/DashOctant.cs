namespace Korvan.Game;

/// <summary>One of the eight directions of a dash.</summary>
/// <param name="Code">What the animator is told: 0 is up, and the codes go round clockwise.</param>
/// <param name="A031Point">The child of <see cref="PilotLayout.A031Points"/> that points this way.</param>
public sealed record DashOctant(float Angle, int Code, string Smoke, int A031Point)
{
    /// <summary>The animator's code while there is no dash.</summary>
    public const int NoCode = 8;

    private const float Threshold = 0.5f;

    public static readonly DashOctant Right = new(0, 2, EffectTags.SmokeDashPlayerRight, 0);
    public static readonly DashOctant Left = new(180, 6, EffectTags.SmokeDashPlayerLeft, 1);
    public static readonly DashOctant Up = new(90, 0, EffectTags.SmokeDashPlayerUp, 2);
    public static readonly DashOctant Down = new(-90, 4, EffectTags.SmokeDashPlayerDown, 3);
    public static readonly DashOctant UpRight = new(45, 1, EffectTags.SmokeDashPlayerUpRight, 4);
    public static readonly DashOctant UpLeft = new(135, 7, EffectTags.SmokeDashPlayerUpLeft, 5);
    public static readonly DashOctant DownRight = new(-45, 3, EffectTags.SmokeDashPlayerDownRight, 6);
    public static readonly DashOctant DownLeft = new(-135, 5, EffectTags.SmokeDashPlayerDownLeft, 7);

    public static readonly IReadOnlyList<DashOctant> All =
    [
        Right,
        Left,
        Up,
        Down,
        UpRight,
        UpLeft,
        DownRight,
        DownLeft,
    ];

    public Vector2 Direction => Maths.Direction(Angle);

    public bool GoesRight => MathF.Abs(Angle) < 90;

    /// <summary>The octant of a stick's tilt or a swipe. An axis counts from half its travel, as it does for walking.</summary>
    public static DashOctant Of(Vector2 direction) =>
        (Step(direction.X), Step(direction.Y)) switch
        {
            (1, 0) => Right,
            (-1, 0) => Left,
            (0, 1) => Up,
            (0, -1) => Down,
            (1, 1) => UpRight,
            (-1, 1) => UpLeft,
            (1, -1) => DownRight,
            (-1, -1) => DownLeft,
            _ => Of(direction.Normalized() is var unit && unit != Vector2.Zero ? unit : Vector2.UnitX),
        };

    private static int Step(float axis) => MathF.Abs(axis) >= Threshold ? MathF.Sign(axis) : 0;
}
