namespace Korvan.Game;

/// <summary>The interaction prompts that loot and stations show.</summary>
public static class Prompts
{
    public static void Show(string actionKey, string objectKey)
    {
        if (_Sc_DisplayInputs.Exists)
            _Sc_DisplayInputs.instance.Display((int)ActionType.Interact, actionKey, objectKey);
    }

    public static void ShowRecycle(string objectKey)
    {
        if (_Sc_DisplayInputs.Exists)
            _Sc_DisplayInputs.instance.DisplayInputRecycle(
                (int)ActionType.Recycle,
                "interactionRecycle",
                objectKey,
                _Sc_moneyManager.instance.recycleValue,
                Currency.Crebuks
            );
    }

    /// <summary>Hides both, but for the prompt of a station or set piece at which the player still stands.</summary>
    public static void Hide()
    {
        if (!_Sc_DisplayInputs.Exists)
            return;
        _Sc_DisplayInputs.instance.UnDisplay();
        _Sc_DisplayInputs.instance.UnDisplayRecycle();

        var current = Sc_Cerveau.Exists ? Sc_Cerveau.instance._sc_interactScript : null;
        if (current != null && current.CurrentPrompt is { } key)
            Show(key, "interactionObjectKey");
    }
}
