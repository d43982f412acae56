namespace Korvan.Game;

/// <summary>The pilot's portrait, with a line for name and level.</summary>
public sealed class _Sc_pilotPortrait : Singleton<_Sc_pilotPortrait>
{
    public const int TutorialPilot = 1;

    /// <summary>The run's pilot, then the tutorial's.</summary>
    public readonly List<character> characterTable = [];
    public _Sc_LoadTextlanguage nameText = null!;

    private int currentId;

    /// <param name="pilot">Whether to show the tutorial's pilot.</param>
    public void setPortrait(bool pilot)
    {
        currentId = pilot ? TutorialPilot : 0;
        ResetText($" {_Sc_playerExperience.CurrentLevel}");
    }

    public void ResetText(string newLevel)
    {
        for (int i = 0; i < characterTable.Count; i++)
            characterTable[i].portaitSprite.Enabled = i == currentId;
        nameText.setText("", characterTable[currentId].name, " - " + Texts.Get("levelSystemLevel") + newLevel);
    }

    /// <summary>A pilot: the key of the name, and the picture.</summary>
    public sealed record character(string name, Image portaitSprite);
}
