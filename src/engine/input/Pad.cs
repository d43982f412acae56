namespace Korvan.Engine;

/// <summary>A connected game pad: its controls in this frame, and its two motors.</summary>
public sealed class Pad(string name, PadKind kind, bool canRumble = true)
{
    /// <summary>The heavy motor is number 0 and the light one number 1.</summary>
    public const int Motors = 2;

    /// <summary>A stick closer than this to its centre reads as at rest.</summary>
    public const float DeadZone = 0.15f;

    private const float PushThreshold = 0.5f;
    private const float LetGoThreshold = 0.4f;
    private const int AxisCount = (int)PadAxis.RightTrigger + 1;
    private const int ButtonCount = (int)PadButton.Right + 1;

    private readonly ButtonState[] buttons = new ButtonState[ButtonCount];
    private readonly ButtonState[] pushes = new ButtonState[AxisCount * 2];
    private readonly float[] axes = new float[AxisCount];
    private readonly (float Level, float Seconds)[] motors = new (float, float)[Motors];

    public string Name => name;
    public PadKind Kind => kind;
    public bool CanRumble => canRumble;

    /// <summary>The value of <see cref="Input.Clock"/> when the pad was last used; -1 if it never was.</summary>
    public double LastActiveTime { get; internal set; } = -1;

    public ButtonState this[PadButton button] => buttons[(int)button];

    public float this[PadAxis axis] => IsAtRest(axis) ? 0 : axes[(int)axis];

    /// <summary>Runs one motor for real seconds, replacing what it was doing and leaving the other alone.</summary>
    public void Rumble(int motor, float level, float seconds)
    {
        if (canRumble && motor is >= 0 and < Motors)
            motors[motor] = (Math.Clamp(level, 0, 1), seconds);
    }

    /// <summary>How hard a motor should run now, from 0 to 1.</summary>
    public float MotorLevel(int motor) => motors[motor].Seconds > 0 ? motors[motor].Level : 0;

    internal ref ButtonState Button(PadButton button) => ref buttons[(int)button];

    /// <summary>One half of an axis, seen as a button.</summary>
    internal ref ButtonState Push(PadAxis axis, int direction) => ref pushes[(int)axis * 2 + (direction < 0 ? 1 : 0)];

    /// <summary>True if the move is deliberate, unlike the drift of a stick at rest.</summary>
    internal bool Move(PadAxis axis, float value)
    {
        axes[(int)axis] = Math.Clamp(value, -1, 1);
        for (int direction = -1; direction <= 1; direction += 2)
        {
            float amount = value * direction;
            // The gap between the thresholds keeps a trembling finger from pressing twice.
            if (amount is >= PushThreshold or < LetGoThreshold)
                Push(axis, direction).Set(amount >= PushThreshold);
        }
        return MathF.Abs(value) >= LetGoThreshold;
    }

    internal void Advance(float seconds)
    {
        ButtonState.Advance(buttons);
        ButtonState.Advance(pushes);
        foreach (ref var motor in motors.AsSpan())
            motor.Seconds = MathF.Max(0, motor.Seconds - seconds);
    }

    private bool IsAtRest(PadAxis axis)
    {
        float across = axis < PadAxis.LeftTrigger ? axes[(int)axis ^ 1] : 0;
        return new Vector2(axes[(int)axis], across).Length() < DeadZone;
    }
}
