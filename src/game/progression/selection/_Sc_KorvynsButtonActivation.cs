namespace Korvan.Game;

/// <summary>The row of robot buttons, of which one at a time is marked as chosen.</summary>
public sealed class _Sc_KorvynsButtonActivation : Component
{
    public readonly List<_Sc_charSelectEnvoieAnim> korvansButton = [];

    public void setButtons(Entity sender)
    {
        foreach (var button in korvansButton)
        {
            if (button.Entity == sender)
                button.PersoButtonPressed();
            else
                button._sc_onSelectPerso.setIconsStart(forceUnselect: true);
        }
    }
}
