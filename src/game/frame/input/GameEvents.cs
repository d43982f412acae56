namespace Korvan.Game;

/// <summary>Announcements that anyone may raise or hear. A listener unsubscribes when it is destroyed.</summary>
public static class GameEvents
{
    /// <summary>The menu commands that on-screen buttons send.</summary>
    public enum Events
    {
        Map,
        UICancel,
        Detail,
        Copy,
        Delete,
        Pause,
        LevelUp,
    }

    public static Action<bool>? ShowInteractButton;
    public static Action<bool>? ShowSwitchButton;
    public static Action<bool>? ShowDashButton;
    public static Action<bool>? ShowGrenadeButton;
    public static Action<bool>? ShowShieldButton;
    public static Action<bool>? ShowInventoryButton;
    public static Action<bool>? ShowLevelUpButton;

    /// <summary>The game was paused (true) or resumed (false).</summary>
    public static Action<bool>? OnPaused;

    /// <summary>The recycle price of the item in reach; 0 when there is nothing to recycle.</summary>
    public static Action<int>? ShowRecycleButton;

    public static Action? OnDungeonGenerated;

    /// <summary>Carries out the command of an on-screen button.</summary>
    public static void Send(Events command)
    {
        Action carryOut = command switch
        {
            Events.Map => PlayerInput.instance.MapPause,
            Events.UICancel => PlayerInput.instance.Cancel,
            Events.Detail => _Sc_SaveMenu.instance.ButtonDetail,
            Events.Copy => _Sc_SaveMenu.instance.ButtonCopy,
            Events.Delete => _Sc_SaveMenu.instance.ButtonDelete,
            Events.Pause => PlayerInput.instance.NormalPause,
            _ => PlayerInput.instance.LevelUpPause,
        };
        carryOut();
    }
}
