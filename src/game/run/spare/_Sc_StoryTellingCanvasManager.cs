namespace Korvan.Game;

/// <summary>Fades a story canvas along a curve, a second after it is asked to.</summary>
public sealed class _Sc_StoryTellingCanvasManager : Singleton<_Sc_StoryTellingCanvasManager>
{
    public CurvePlayback transparenceCurve = null!;

    private bool canFadeOut;

    public void Manualtart() => RunAfter(1, () => canFadeOut = true);

    protected override void OnFrame()
    {
        canFadeOut = canFadeOut && transparenceCurve.Advance();
        if (canFadeOut)
            Require<UiGroup>().Alpha = transparenceCurve.Value;
    }
}
