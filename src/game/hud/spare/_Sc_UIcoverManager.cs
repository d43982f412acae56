namespace Korvan.Game;

/// <summary>A cover over the whole screen, opaque from its start.</summary>
public sealed class _Sc_UIcoverManager : Singleton<_Sc_UIcoverManager>
{
    private UiGroup? myCanvasGroup;

    public void setAlpha(float newAlpha) => myCanvasGroup?.Alpha = newAlpha;

    protected override void OnStart()
    {
        myCanvasGroup = Get<UiGroup>();
        setAlpha(1);
    }
}
