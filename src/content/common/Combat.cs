namespace Korvan.Content;

/// <summary>Tells what is only for show whether a fight is on.</summary>
public static class Combat
{
    public static bool IsOn => Pause.Exists && Pause.instance.inCombat;
}
