namespace Korvan.Game;

/// <summary>The "rate this game" pop-up, which remembers the player's answer. No store is attached, so it is never shown.</summary>
public sealed class RateAppManager : SurvivingSingleton<RateAppManager>
{
    private const string RatedKey = "Rated";

    public Entity RatePopup = null!;

    public void Rate() => Answer(1);

    public void Later() => Answer(0);

    public void HidePopup() => RatePopup.Active = false;

    public void Show() { }

    public void ShowPopup() { }

    protected override void OnFrame()
    {
        if (RatePopup.Active && Input.Pressed(Key.Escape))
            Later();
    }

    private void Answer(int rated)
    {
        Preferences.Set(RatedKey, rated);
        HidePopup();
    }
}
