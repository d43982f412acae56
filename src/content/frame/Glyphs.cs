namespace Korvan.Content;

/// <summary>The picture of each action's control, matching <see cref="Controls"/>.</summary>
public static class Glyphs
{
    public static InputMapping Table =>
        new()
        {
            Data =
            [
                Row(ActionType.Movements, "key-move", "pad-left-stick"),
                Row(ActionType.Vertical, "key-move", "pad-left-stick"),
                Row(ActionType.AimH, "mouse-move", "pad-right-stick"),
                Row(ActionType.PanMap, "key-move", "pad-right-stick"),
                Row(ActionType.Attack, "mouse-left", "right-trigger"),
                Row(ActionType.SubAttack, "mouse-right", "right-shoulder"),
                Row(ActionType.Dash, "key-space", "left-trigger"),
                Row(ActionType.Ability, "key-q", "left-shoulder"),
                Row(ActionType.Interact, "key-e", "south"),
                Row(ActionType.Recycle, "key-r", "west"),
                Row(ActionType.Switch, "key-f", "north"),
                Row(ActionType.Shield, "key-c", "east"),
                Row(ActionType.Map, "key-m", "pad-down"),
                Row(ActionType.Options, "key-tab", "pad-back"),
                Row(ActionType.LevelUp, "key-l", "pad-up"),
                Row(ActionType.OpenDashboard, "key-t", "pad-right"),
                Row(ActionType.Pause, "key-escape", "pad-start"),
                Row(ActionType.UISubmit, "key-enter", "south"),
                Row(ActionType.UICancel, "key-escape", "east"),
                Row(ActionType.Detail, "key-e", "right-shoulder"),
                Row(ActionType.NextLeft, "key-q", "left-shoulder"),
                Row(ActionType.Copy, "key-c", "west"),
                Row(ActionType.Delete, "key-delete", "north"),
                Row(ActionType.PuceMenuLeft, "key-z", "left-trigger"),
                Row(ActionType.PuceMenuRight, "key-x", "right-trigger"),
            ],
        };

    /// <summary>Every character that a cap can show on the player's keyboard.</summary>
    public static string Legends => string.Concat(LetterKeys.Select(Input.LegendOf));

    private static IEnumerable<Key> LetterKeys => Enum.GetValues<Key>().Where(key => key is >= Key.A and <= Key.Z);

    /// <summary>Makes the pictures "key-a" to "key-z" and "key-move". Their names are places; their letters follow the layout.</summary>
    public static void DefineKeyCaps()
    {
        foreach (var key in LetterKeys)
            Define($"key-{key}".ToLowerInvariant(), "blank-key", 0.56f, (key, new(0.5f, 0.555f)));
        Define(
            "key-move",
            "blank-keys",
            0.235f,
            (Key.W, new(0.5f, 0.727f)),
            (Key.A, new(0.188f, 0.336f)),
            (Key.S, new(0.5f, 0.336f)),
            (Key.D, new(0.812f, 0.336f))
        );

        static void Define(string name, string blank, float letterSize, params (Key, Vector2)[] keys) =>
            Art.Define(new KeyCaps($"glyphs/{name}", Art.Sprite($"glyphs/{blank}"), Palette.Ink, letterSize, keys));
    }

    // A control whose name starts with "pad-" looks the same on every make of pad.
    private static InputMapping.MappingData Row(ActionType action, string keyboard, string control)
    {
        Sprite OnPad(string make) =>
            Art.Sprite(control.StartsWith("pad-") ? $"glyphs/{control}" : $"glyphs/{make}-{control}");
        return new(action, Art.Sprite($"glyphs/{keyboard}"), OnPad("ps"), OnPad("xbox"), OnPad("xbox"));
    }
}
