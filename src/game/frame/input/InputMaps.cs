namespace Korvan.Game;

/// <summary>The categories of bindings.</summary>
public static class InputMaps
{
    public const string Default = "Default";
    public const string Menu = "Menu";
    public const string Unassignable = "Unassignable";
    public const string UnassignableMenu = "UnassignableMenu";

    /// <summary>Switches every category off but one.</summary>
    public static void UseOnly(string category)
    {
        Input.EnableAllMaps(false);
        Input.EnableMap(category);
    }
}
