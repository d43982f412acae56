namespace Korvan.Game;

/// <summary>Switches a piece of feedback off after a time. A countdown that is running is not restarted.</summary>
public sealed class _Sc_feedBackLifeTime : Component
{
    public float lifeTime;

    /// <summary>Its first two children are rigs, which start over at each activation.</summary>
    public bool isDrone;

    private Vector2 startScale;
    private Sequence countdown;

    public void Activation()
    {
        Entity.LocalScale = startScale;
        for (int i = 0; isDrone && i < 2; i++)
            Entity[i].Get<Rig>()?.Play("animation", loop: false, time: Time.Delta);
        CountDown();
    }

    protected override void OnCreated() => startScale = Entity.LocalScale;

    protected override void OnStart() => CountDown();

    private void CountDown()
    {
        if (!countdown.IsRunning)
            countdown = RunAfter(lifeTime, () => Entity.Active = false);
    }
}
