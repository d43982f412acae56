namespace Korvan.Game;

/// <summary>A zone that shows a tip while the player is in it. Its texts are keys, so the tip follows the language.</summary>
public sealed class _Sc_tutorialBoxTrigger : Component
{
    public string titleText = "";
    public string tipsText = "";
    public ActionType actionId;
    public bool hasInputTip = true;

    private bool playerInsideBox;

    protected override void OnCreated() => _Sc_LocalisationMaster.OnLanguageChanged += ShowTip;

    protected override void OnDestroyed() => _Sc_LocalisationMaster.OnLanguageChanged -= ShowTip;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlayer() || playerInsideBox)
            return;
        playerInsideBox = true;
        ShowTip();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!other.IsPlayer() || !playerInsideBox)
            return;
        playerInsideBox = false;
        _Sc_tutoNotif.instance?.closeNotif();
    }

    private void ShowTip()
    {
        if (playerInsideBox)
            _Sc_tutoNotif.instance.DisplayTutoBox(Texts.Get(titleText), Texts.Get(tipsText), actionId, hasInputTip);
    }
}
