namespace Korvan.Game;

/// <summary>The actions that a prompt can show a glyph for.</summary>
public enum ActionType
{
    Interact,
    UICancel,
    Switch,
    Attack,
    SubAttack,
    Dash,
    LevelUp,
    Pause,
    AimH,
    Vertical,
    Map,
    Options,
    Recycle,
    Movements,
    Shield,
    Ability,
    UISubmit,
    Detail,
    Copy,
    Delete,
    NextLeft,
    PuceMenuLeft,
    PuceMenuRight,
    OpenDashboard,
    PanMap,
}
