namespace Korvan.Game;

/// <summary>Tells a clone's tree when its time is up.</summary>
public sealed class _Sc_VizavCloneLifeTime : Component
{
    public float lifeTime = 1;

    public bool isDone;

    public void manualStart()
    {
        isDone = false;
        RunAfter(lifeTime, () => isDone = true);
    }
}
