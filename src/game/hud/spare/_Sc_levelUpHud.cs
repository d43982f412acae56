namespace Korvan.Game;

/// <summary>Flashes the border for a new level.</summary>
public sealed class _Sc_levelUpHud : BorderFlash<_Sc_levelUpHud>
{
    public _Sc_LoadTextlanguage levelUpText = null!;

    public void levelUp(string currentLvl)
    {
        Announce();
        levelUpText.setText("", "hudLvl", currentLvl);
    }
}
