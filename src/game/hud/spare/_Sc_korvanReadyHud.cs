namespace Korvan.Game;

/// <summary>Flashes the border for a Korvan that is ready.</summary>
public sealed class _Sc_korvanReadyHud : BorderFlash<_Sc_korvanReadyHud>
{
    public _Sc_LoadTextlanguage korvanName = null!;

    public void korvanReady(string name)
    {
        Announce();
        korvanName.setText(name);
    }
}
