namespace Korvan.Game;

/// <summary>A floating sum of money. It ages by the frame, whatever the time scale.</summary>
public sealed class _Sc_moneyTextLifetime : Component
{
    private const float AgePerFrame = 0.1f;

    public Label number = null!;
    public float lifetime;
    public float minimumLifetime = 2;

    public bool canAddValue = true;

    private bool addingValue;

    private float baseLifetime;
    private Vector2 baseScale;

    protected override void OnCreated() => (baseLifetime, baseScale) = (lifetime, Entity.LocalScale);

    protected override void OnFrame()
    {
        lifetime -= AgePerFrame * App.FullFrames;
        if (lifetime <= minimumLifetime)
            canAddValue = false;
        if (lifetime <= 0)
            destroyTimer();
    }

    public void ManualStart()
    {
        canAddValue = addingValue = true;
        lifetime = baseLifetime;
        Entity.LocalScale = baseScale;
        CallLater(0.3f, stopAddValue);
    }

    public void destroyTimer()
    {
        if (
            Sc_Cerveau.Exists
            && Sc_Cerveau.instance.Get<_Sc_moneyDisplay>() is { } display
            && display.lastText == Entity
        )
            display.lastText = null;
        Tweens.Kill(Entity);
        canAddValue = false;
        lifetime = baseLifetime;
        Entity.SetParent(null);
        Entity.Active = false;
    }

    /// <summary>Gives the text a shake and its whole life again.</summary>
    public void addValue()
    {
        lifetime = baseLifetime;
        if (addingValue)
            return;
        addingValue = true;
        Entity.ShakeScale(0.3f, strength: 0.75f);
        CallLater(0.4f, stopAddValue);
    }

    public void stopAddValue() => addingValue = false;
}
