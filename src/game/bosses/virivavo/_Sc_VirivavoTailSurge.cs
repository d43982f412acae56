using static Korvan.Game._Sc_virivavoTailAnimState;

namespace Korvan.Game;

/// <summary>The look of a strike of Virivavo's tail: it plunges, or stings, or, as the last of a series, opens and fires.</summary>
public sealed class _Sc_VirivavoTailSurge : Component
{
    private const float PauseBeforeSinking = 0.5f;

    public _Sc_virivavoTailAnimState _tailAnimState = null!;
    public float atterissageTime;
    public float startUp;
    public float dardTime;
    public float parapLuieStartUpTime;
    public float parapLuieLoopTime;
    public float parapLuieRecoverTime;
    public float recoverTime;
    public float idleTime;
    public bool isPlunge;

    public void manualStart(bool islastSent) => Run(Surge(islastSent));

    protected override void OnDeactivated() => _tailAnimState.Show(false);

    private IEnumerator<Wait> Surge(bool isLast)
    {
        yield return Wait.Seconds(startUp);
        Log.Info(isLast && !isPlunge ? "tailSurge_ animLast" : "tailSurge_ anim");
        if (isPlunge)
        {
            yield return Hold(Landing, atterissageTime);
        }
        else if (isLast)
        {
            yield return Hold(Opening, parapLuieStartUpTime);
            yield return Hold(Firing, parapLuieLoopTime);
            yield return Hold(Closing, parapLuieRecoverTime);
            yield return Hold(Crater, PauseBeforeSinking);
            yield return Hold(Sinking, recoverTime);
        }
        else
        {
            yield return Hold(Sting, dardTime);
        }

        yield return Hold(Crater, idleTime);
        Entity.Active = false;
    }

    private Wait Hold(int state, float seconds)
    {
        _tailAnimState.setstate(state);
        return Wait.Seconds(seconds);
    }
}
