/*
 * Drives Input through simulated devices and checks what actions, axes and touches report frame by
 * frame. A test queues device changes on host.Input, lets the host run frames, then reads the
 * static Input, whose answers belong to the frame just run. xUnit builds a fresh instance for each
 * test case, so the constructor adds the maps anew and the host is disposed afterwards.
 */
namespace Korvan.Tests;

/// <summary>Presses, holds and input maps.</summary>
public sealed class InputTests : IDisposable
{
    private readonly Host host = new();

    public InputTests()
    {
        Input.AddMap(
            new InputMap("Play")
                .Bind("Fire", MouseButton.Left, PadAxis.RightTrigger)
                .Bind("Jump", Key.Space, PadButton.South)
                .Bind("Stop", Key.Escape)
                .Bind("X", Key.D, Binding.Negative(Key.A), PadAxis.LeftX)
                .Bind("Y", Key.W, Binding.Negative(Key.S), PadAxis.LeftY)
        );
        // Escape is bound in both maps and this one starts disabled, which
        // OnePressNeverActsInTwoMaps relies on.
        Input.AddMap(new InputMap("Paused", enabled: false).Bind("Back", Key.Escape));
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Runs a frame before it reads, so successive calls describe successive frames.
    /// </summary>
    private (bool Pressed, bool Held, bool Released) Next(string action)
    {
        host.Frames(1);
        return (Input.Pressed(action), Input.Held(action), Input.Released(action));
    }

    [Theory]
    [InlineData("Jump", InputDevice.Keyboard)]
    [InlineData("Jump", InputDevice.Pad)]
    [InlineData("Fire", InputDevice.Mouse)]
    [InlineData("Fire", InputDevice.Pad)]
    public void APressShorterThanAFrameIsSeenOnceEvenWhileFrozen(string action, InputDevice device)
    {
        Time.Scale = 0;
        host.Input.Device = device;
        host.Input.Tap(action);
        // The press and the release both come before this frame, yet the release is held back to
        // the next one, so Held is true for one whole frame. Time.Scale is 0 throughout, so none
        // of this may depend on game time.
        Assert.Equal((true, true, false), Next(action));
        Assert.Equal(device, Input.LastDevice);
        Assert.Equal((false, false, true), Next(action));
        Assert.Equal((false, false, false), Next(action));
    }

    [Fact]
    public void AHoldBecomesALongPressAndEndsWithTheFocus()
    {
        host.Input.Press(Key.Space);
        host.Seconds(0.4f);
        // 0.4 seconds are still short and 0.6 are long, so the threshold lies between them.
        Assert.False(Input.LongPressed("Jump"));
        host.Seconds(0.2f);
        Assert.True(Input.LongPressed("Jump"));
        Input.Devices.ReleaseAll();
        Assert.Equal((false, false, true), Next("Jump"));
    }

    [Fact]
    public void OnePressNeverActsInTwoMaps()
    {
        host.Input.Press(Key.Escape);
        Assert.True(Next("Stop").Pressed);
        Input.EnableAllMaps(false);
        Input.EnableMap("Paused");
        // Escape is still down from Stop, so the map just enabled must ignore it in this frame and
        // in the next.
        Assert.False(Input.Pressed("Back"));
        Assert.False(Next("Back").Pressed);

        Input.EnableMap("Play");
        host.Input.Release(Key.Escape);
        host.Input.Press(Key.Escape);
        Assert.True(Next("Stop").Pressed);
        // Both maps are on now and share the new Escape press, so consuming it through Back takes
        // it from Stop too.
        Input.Consume("Back");
        Assert.False(Input.Pressed("Stop"));
    }

    [Fact]
    public void AMapCanBeOnForOneDevice()
    {
        Input.EnableAllMaps(false);
        // Jump has no mouse binding, so with the mouse alone let in, Fire is the one action
        // raised.
        Input.EnableMap("Play", device: InputDevice.Mouse);
        host.Input.Press("Jump");
        host.Input.Press("Fire");
        var used = new List<string>();
        Input.ActionUsed += action => used.Add(action.Name);
        host.Frames(1);
        Assert.Equal(["Fire"], used);
    }

    [Fact]
    public void AxesGatherKeysSticksAndOnScreenControls()
    {
        Vector2 Read()
        {
            host.Frames(1);
            return Input.Axes("X", "Y");
        }

        host.Input.SetAxes("X", "Y", new Vector2(-1, 1));
        Assert.Equal(Vector2.Normalize(new Vector2(-1, 1)), Read());
        host.Input.Press(Key.D);
        // D adds 1 to the -1 already held, so X cancels to 0 and Y is left at 1.
        Assert.Equal(Maths.Up, Read());
        Input.Devices.ReleaseAll();

        host.Input.Tilt(PadAxis.LeftX, 0.1f);
        Assert.Equal(Vector2.Zero, Read());
        Assert.Equal(InputDevice.Keyboard, Input.LastDevice);
        host.Input.Tilt(PadAxis.LeftY, -0.6f);
        // The same 0.1 that read as rest on its own comes through unchanged beside -0.6, so the
        // dead zone judges the stick as a whole and not axis by axis.
        Assert.Equal(new Vector2(0.1f, -0.6f), Read());

        host.Input.DisconnectPad();
        Input.Feed("X", -0.3f);
        Assert.Equal(new Vector2(-0.3f, 0), Read());
        Assert.Equal(InputDevice.Keyboard, Input.LastDevice);
    }

    [Fact]
    public void TouchesGoThroughTheirPhasesHoweverQuick()
    {
        TouchPhase[] Phases()
        {
            host.Frames(1);
            return [.. Input.Touches.ToArray().Select(touch => touch.Phase)];
        }

        host.Input.TouchDown(new Vector2(10, 10), finger: 1);
        host.Input.TouchTap(new Vector2(500, 10), finger: 2);
        Assert.Equal([TouchPhase.Began, TouchPhase.Began], Phases());
        Assert.True(Input.AnyButtonPressed);
        host.Input.TouchMove(new Vector2(40, 10), finger: 1);
        // Finger 2 was up before the first frame, yet its end shows here, a frame after its start;
        // in the next frame it has left the list.
        Assert.Equal([TouchPhase.Moved, TouchPhase.Ended], Phases());
        Assert.Equal(new Vector2(30, 0), Input.Touches[0].Delta);
        Assert.Equal([TouchPhase.Stationary], Phases());
        Assert.False(Input.AnyButtonPressed);
    }
}
