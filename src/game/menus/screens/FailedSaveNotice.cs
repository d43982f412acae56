namespace Korvan.Game;

/// <summary>Has the toast tell that a save has failed, once it can be seen. It stands over the results too, where a run is saved.</summary>
public sealed class FailedSaveNotice : Component
{
    public Canvas canvas = null!;
    public UiGroup group = null!;
    public int orderInPlay;
    public int orderOverResults;

    /// <summary>Not under a menu, during an arrival or over a temple's name.</summary>
    private bool IsInView =>
        Time.Scale > 0
        && group.Alpha > 0
        && Sc_Cerveau.Exists
        && !Sc_Cerveau.instance.stunned
        && _Sc_LocationTitleDisplay.instance.banner.Alpha <= 0;

    protected override void OnFrame()
    {
        bool onResults = Pause.instance.inGameOver;
        canvas.SortingOrder = onResults ? orderOverResults : orderInPlay;
        if (!_Sc_SaveSystem.HasNewFailure || !SystemMessage.instance.IsFree || !(onResults || IsInView))
            return;
        _Sc_SaveSystem.HasNewFailure = false;
        group.Alpha = 1;
        SystemMessage.instance.DisplayMessage(SystemMessage.NotSaved);
    }
}
