namespace Korvan.Game;

/// <summary>Shows one of three pictures, for keyboard, PlayStation pad or Xbox pad, and none on touch.</summary>
public sealed class _Sc_SpecificMenuInputIndication : Component
{
    public List<Entity> inputSprite = [];

    protected override void OnCreated() => DisplayInput.OnControllerChanged += Show;

    protected override void OnStart() => Show(DisplayInput.instance.CurrentController);

    protected override void OnDestroyed() => DisplayInput.OnControllerChanged -= Show;

    private void Show(ContolsType device)
    {
        for (var i = 0; i < inputSprite.Count; i++)
            inputSprite[i].Active = i == device - ContolsType.Keyboard;
    }
}
