namespace Korvan.Engine;

/// <summary>The hooks of a <see cref="Component"/>. Each is named as its method, without the "On".</summary>
[Flags]
internal enum Hook
{
    None = 0,
    Step = 1 << 0,
    Frame = 1 << 1,
    Animate = 1 << 2,
    LateFrame = 1 << 3,
    Pose = 1 << 4,
    Created = 1 << 5,
    Enabled = 1 << 6,
    Start = 1 << 7,
    Disabled = 1 << 8,
    Destroyed = 1 << 9,
    TriggerEnter = 1 << 10,
    TriggerStay = 1 << 11,
    TriggerExit = 1 << 12,
    ParentChanged = 1 << 13,
    ChildrenChanged = 1 << 14,
    LayerChanged = 1 << 15,
    Moved = 1 << 16,
    AppQuit = 1 << 17,
    AppBackground = 1 << 18,
    AppForeground = 1 << 19,
    Deactivated = 1 << 20,
}
