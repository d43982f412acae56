namespace Korvan.Game;

/// <summary>Raw keys for the developer tools. A key that also feeds an action counts only while Control is held.</summary>
public static class DebugKeys
{
    public static bool Pressed(Key key) => Input.Pressed(key) && IsFree(key);

    public static bool Held(Key key) => Input.Held(key) && IsFree(key);

    private static bool IsFree(Key key) =>
        !Input.IsBound(key) || Input.Held(Key.LeftControl) || Input.Held(Key.RightControl);
}
