namespace Korvan.Game;

/// <summary>How the earlier cooldown widgets say that they are ready.</summary>
internal static class ReadyBlink
{
    public static IEnumerator<Wait> Of(Entity light)
    {
        yield return Wait.Frame;
        light.Active = true;
        yield return Wait.Seconds(0.1f);
        light.Active = false;
        yield return Wait.Seconds(0.1f);
        light.Active = true;
        yield return Wait.Seconds(0.2f);
        light.Active = false;
    }
}
