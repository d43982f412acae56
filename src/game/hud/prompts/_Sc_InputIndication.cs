namespace Korvan.Game;

/// <summary>Shows the button of one action on the device in use.</summary>
public sealed class _Sc_InputIndication : Component
{
    public ActionType actionId;
    public Image inputImage = null!;

    public void setSpriteMode()
    {
        inputImage.Sprite = DisplayInput.instance?.GetSpriteForAction(actionId);
        inputImage.Enabled = inputImage.Sprite != null;
    }

    public void Show(bool state) =>
        Entity.Active = state && !(actionId == ActionType.Recycle && SceneLoader.InTutorial);

    protected override void OnStart()
    {
        if (actionId == ActionType.Map && SceneLoader.InTutorial)
            Entity.Active = false;
        else
            DisplayInput.instance?.Add(this);
    }

    protected override void OnDestroyed() => DisplayInput.instance?.Remove(this);
}
