/*
 * Mixes seeded random input into a game that the bot plays. Playthrough calls Meddle between the
 * bot's acts; it decides whether a fit is due, and Fit then runs the host itself until the fit is
 * over. Each press leaves its release in holds, and Wait, the one place here that lets frames
 * pass, runs those that have come due. A fit ends only once holds is empty, so no press outlasts
 * it. Choices are drawn from dice, so adding, dropping or reordering a draw changes what a seed
 * does.
 */
namespace Korvan.Tools;

/// <summary>Every so often takes over and does what people do: holds anything down, changes device and leaves the window.</summary>
internal sealed class Monkey(Host host, int seed)
{
    private const int LongestHold = 30;
    private const int LongestAbsence = 120;

    /// <summary>After this long it keeps off the pause menu's buttons, or it would give up every run before its end.</summary>
    private const float RecklessSeconds = 600;

    /// <summary>Above the fingers that the bot uses.</summary>
    private const int FirstFinger = 10;

    private static readonly InputDevice[] Devices = Enum.GetValues<InputDevice>();
    private static readonly PadButton[] PadButtons = Enum.GetValues<PadButton>();
    private static readonly PadAxis[] PadAxes = Enum.GetValues<PadAxis>();
    private static readonly Key[] Keys =
    [
        Key.W,
        Key.A,
        Key.S,
        Key.D,
        Key.Up,
        Key.Down,
        Key.Left,
        Key.Right,
        Key.Space,
        Key.Q,
        Key.E,
        Key.R,
        Key.F,
        Key.C,
        Key.M,
        Key.Tab,
        Key.L,
        Key.T,
        Key.Escape,
        Key.Enter,
        Key.Z,
        Key.X,
        Key.Delete,
    ];

    private readonly Random dice = new(seed);
    private readonly List<(int Frame, Action Release)> holds = [];
    private float nextFit;
    private int lastOccasion;
    private int fingersUsed;

    /// <summary>Changes as a load, a story, the credits or a menu begins or ends: moments too short to be hit by chance.</summary>
    private static int Occasion =>
        SceneLoader.IsLoading ? 1
        : !Pause.Exists ? 2
        : _Sc_IntroSpeech.instance.canUseSpeech ? 3
        : Pause.instance.inAMenu ? 4
        : 0;

    private static bool MustSpareTheRun =>
        Time.RealNow > RecklessSeconds && PauseMenu.Exists && PauseMenu.instance.IsOpen;

    public void Meddle()
    {
        bool tempted = Occasion != lastOccasion && OneIn(2);
        if (tempted || Time.RealNow >= nextFit)
        {
            Fit(seconds: 0.2f + 2 * dice.NextSingle());
            // The clock is read again after the fit, so the next falls due 1 to 15 seconds after
            // this one ended. As nextFit starts at 0, the first call has a fit.
            nextFit = Time.RealNow + 1 + 14 * dice.NextSingle();
        }
        // Taken after the fit and whether or not there was one: a change gets a single toss of the
        // coin, and one that the fit itself brought about gets none.
        lastOccasion = Occasion;
    }

    private void Fit(float seconds)
    {
        var device = AnyOf(Devices);
        for (float end = Time.RealNow + seconds; Time.RealNow < end; Wait(dice.Next(1, 12)))
        {
            if (OneIn(8))
                device = AnyOf(Devices);
            if (OneIn(20))
                LeaveWindow();
            else if (!MustSpareTheRun)
                holds.Add((Time.Frame + dice.Next(1, LongestHold + 1), Press(device)));
        }
        while (holds.Count > 0)
            Wait(1);
        if (OneIn(4))
            host.Input.DisconnectPad();
    }

    /// <summary>Presses something of a device, and returns how to let go of it.</summary>
    private Action Press(InputDevice device)
    {
        var input = host.Input;
        var pixel = Screen.Size * new Vector2(dice.NextSingle(), dice.NextSingle());
        switch (device)
        {
            case InputDevice.Touch:
                // Touches may overlap, so each takes a new finger, 10, then 11 and so on; with a
                // shared one, the first release would lift the other touch too.
                int finger = FirstFinger + fingersUsed++;
                input.TouchDown(pixel, finger);
                return () => input.TouchUp(pixel, finger);
            case InputDevice.Mouse:
                input.MoveMouse(pixel);
                return Hold(OneIn(3) ? MouseButton.Right : MouseButton.Left);
            case InputDevice.Pad when OneIn(3):
                var axis = AnyOf(PadAxes);
                // Relies on the order of PadAxis: an axis before LeftTrigger is pushed either way,
                // the others only to 1.
                input.Tilt(axis, axis < PadAxis.LeftTrigger && OneIn(2) ? -1 : 1);
                return () => input.Tilt(axis, 0);
            case InputDevice.Pad:
                return Hold(AnyOf(PadButtons));
            default:
                return Hold(AnyOf(Keys));
        }
    }

    private Action Hold(Binding control)
    {
        host.Input.Press(control);
        return () => host.Input.Release(control);
    }

    private void LeaveWindow()
    {
        Input.Devices.ReleaseAll();
        App.InBackground = true;
        Wait(dice.Next(1, LongestAbsence + 1));
        App.InBackground = false;
    }

    private void Wait(int frames)
    {
        for (; frames > 0; frames--)
        {
            host.Frames();
            // The same test picks what to release and then what to remove, within one frame, so a
            // hold is released once and then forgotten.
            foreach (var (_, release) in holds.FindAll(IsOver))
                release();
            holds.RemoveAll(IsOver);
        }

        static bool IsOver((int Frame, Action) hold) => hold.Frame <= Time.Frame;
    }

    private bool OneIn(int chances) => dice.Next(chances) == 0;

    private T AnyOf<T>(T[] choices) => choices[dice.Next(choices.Length)];
}
