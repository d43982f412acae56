namespace Korvan.Game;

/// <summary>What the tutorial has handed to the player so far. Outside the tutorial the flags mean nothing.</summary>
public sealed class _Sc_TutorialProgression : Singleton<_Sc_TutorialProgression>
{
    public bool unlockedGun;
    public bool unlockedPsym;
    public bool unlockedKorvans;
    public bool unlockedShield;
    public bool unlockedChip;
    public bool canPickUpPsym;
    public bool canPickUpCt;

    public void ResetProgression() =>
        unlockedGun =
            unlockedPsym =
            unlockedKorvans =
            unlockedShield =
            unlockedChip =
            canPickUpPsym =
            canPickUpCt =
                false;
}
