namespace Korvan.Game;

/// <summary>Shows a card for each upgrade that the hero's new level has made available.</summary>
public sealed class _Sc_menuRewardComposUp : SingleWidget<_Sc_menuRewardComposUp>
{
    public _Sc_LoadTextlanguage composUpName = null!;
    public _Sc_LoadTextlanguage composUpDescription = null!;
    public Image composUpPicto = null!;
    public Entity classicComposUpVisu = null!;
    public Entity masteryComposUpVisu = null!;
    public Image masteryContourVisu = null!;
    public Sprite? masteryContour;
    public Sprite? specialMasteryContour;
    public List<_Sc_puceData?> composUpToUnlockList = [];
    public _Sc_puceData? currentComposUp;

    /// <summary>Shows the next card of the queue, then moves the screen on.</summary>
    public void delaySetValues() => Run(ShowNext());

    public void hardClearComposUpToUnlock()
    {
        StopAll();
        composUpToUnlockList.Clear();
        currentComposUp = null;
    }

    private IEnumerator<Wait> ShowNext()
    {
        yield return Wait.Real(0.25f);
        composUpToUnlockList.RemoveAll(card => card == null);
        if (composUpToUnlockList is [{ } next, ..])
        {
            composUpToUnlockList.RemoveAt(0);
            Show(next);
            yield return Wait.Real(2);
        }
        if (composUpToUnlockList.Count > 0)
        {
            _Sc_menuReward.instance.goToComposUpLoop();
            yield break;
        }
        currentComposUp = null;
        _Sc_menuReward.instance.goToNanitesFromComposUp();
    }

    private void Show(_Sc_puceData card)
    {
        currentComposUp = card;
        classicComposUpVisu.Active = !card.isMasteryUnlock;
        masteryComposUpVisu.Active = card.isMasteryUnlock;
        masteryContourVisu.Sprite = card.isSpecialMasteryUnlock ? specialMasteryContour : masteryContour;
        composUpPicto.Sprite = card.composUpIcon;
        composUpName.setText(card.composUpName);
        composUpDescription.setText(card.composUpDescription);
        myAnimator.Play("menuRewardComposUpStart");
    }
}
