namespace Korvan.Game;

/// <summary>An arrow of the screen shake or language row.</summary>
public sealed class _Sc_OnselectGameplayButton : Component, ISubmitHandler, IClickHandler
{
    /// <summary>True on the arrow that steps forward.</summary>
    public bool isPositive = true;

    private _Sc_GameplayOptionList _gameplayListSetting => Entity.GetInParents<_Sc_GameplayOptionList>()!;

    public void OnSubmit() => UseFunction();

    public void OnClick(Pointer pointer) => UseFunction();

    public void UseFunction()
    {
        _gameplayListSetting.setCurrentOption(reset: false, next: isPositive);
        if (isPositive)
            Get<_Sc_ScaleUiObjectAnimation>()?.LaunchAnim();
        _Sc_UiSoundsPlayer.instance.playUIclick();
    }
}
