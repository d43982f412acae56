using static Korvan.Engine.Binding;

namespace Korvan.Content;

/// <summary>Which keys, mouse buttons and pad controls feed each action.</summary>
public static class Controls
{
    public static InputMap Gameplay =>
        new InputMap("Default")
            .Bind("Horizontal", Key.D, Negative(Key.A), Key.Right, Negative(Key.Left), PadAxis.LeftX)
            .Bind("Vertical", Key.W, Negative(Key.S), Key.Up, Negative(Key.Down), PadAxis.LeftY)
            .Bind("AimH", PadAxis.RightX)
            .Bind("AimV", PadAxis.RightY)
            .Bind("Attack", MouseButton.Left, PadAxis.RightTrigger)
            .Bind("SubAttack", MouseButton.Right, PadButton.RightShoulder)
            .Bind("Dash", Key.Space, PadAxis.LeftTrigger)
            .Bind("Ability", Key.Q, PadButton.LeftShoulder)
            .Bind("Interact", Key.E, PadButton.South)
            .Bind("Recycle", Key.R, PadButton.West)
            .Bind("Switch", Key.F, PadButton.North)
            .Bind("Shield", Key.C, PadButton.East)
            .Bind("Map", Key.M, PadButton.Down)
            .Bind("Options", Key.Tab, PadButton.Back)
            .Bind("LevelUp", Key.L, PadButton.Up)
            .Bind("OpenDashboard", Key.T, PadButton.Right)
            .Bind("Pause", Key.Escape, PadButton.Start);

    /// <summary>Escape only cancels here and only pauses in play. The other keys that open a screen also close it.</summary>
    public static InputMap Menu =>
        new InputMap("Menu")
            .Bind("UIHorizontal", Key.Right, Negative(Key.Left), Key.D, Negative(Key.A))
            .Bind("UIHorizontal", PadAxis.LeftX, PadButton.Right, Negative(PadButton.Left))
            .Bind("UIVertical", Key.Up, Negative(Key.Down), Key.W, Negative(Key.S))
            .Bind("UIVertical", PadAxis.LeftY, PadButton.Up, Negative(PadButton.Down))
            .Bind("UISubmit", Key.Enter, Key.KeypadEnter, PadButton.South)
            .Bind("UICancel", Key.Escape, PadButton.East)
            .Bind("Detail", Key.E, PadButton.RightShoulder)
            .Bind("nextLeft", Key.Q, PadButton.LeftShoulder)
            .Bind("Copy", Key.C, PadButton.West)
            .Bind("Delete", Key.Delete, PadButton.North)
            .Bind("puceMenuLeft", Key.Z, PadAxis.LeftTrigger)
            .Bind("puceMenuRight", Key.X, PadAxis.RightTrigger)
            .Bind("HorizontalMap", Key.D, Negative(Key.A), PadAxis.RightX)
            .Bind("VerticalMap", Key.W, Negative(Key.S), PadAxis.RightY)
            .Bind("Map", Key.M)
            .Bind("Options", Key.Tab, PadButton.Back)
            .Bind("Pause", PadButton.Start);

    /// <summary>Binds everything afresh, with both maps on.</summary>
    public static void Install()
    {
        Resources.Register(_Sc_SetFirstMapping.Folder + InputMaps.Default, Gameplay);
        Input.AddMap(Gameplay);
        Input.AddMap(Menu);
    }
}
