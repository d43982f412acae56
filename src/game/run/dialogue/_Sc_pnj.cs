namespace Korvan.Game;

/// <summary>A character who can speak, and the lines that come next.</summary>
public sealed class _Sc_pnj : Component
{
    public pnjData myPnjData = new();
    public dialogueData myDialogueData = new();
}
