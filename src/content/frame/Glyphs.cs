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

    // A control whose name starts with "pad-" looks the same on every make of pad.
    private static InputMapping.MappingData Row(ActionType action, string keyboard, string control)
    {
        Sprite OnPad(string make) =>
            Art.Sprite(control.StartsWith("pad-") ? $"glyphs/{control}" : $"glyphs/{make}-{control}");
        return new(action, Art.Sprite($"glyphs/{keyboard}"), OnPad("ps"), OnPad("xbox"), OnPad("xbox"));
    }
}
