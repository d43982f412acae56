namespace Korvan.Game;

/// <summary>Holds a prompt for whoever looks for one from a menu.</summary>
public sealed class _Sc_InputDisplayLinkToMainMenu : Singleton<_Sc_InputDisplayLinkToMainMenu>
{
    public _Sc_DisplayInputs? _displayInputs;
}
