namespace Korvan.Game;

/// <summary>Sways its object: one way for a time, then back for as long.</summary>
public sealed class _Sc_rotateObjectBetweenAngles : Component
{
    /// <summary>Degrees a second.</summary>
    public float rotationSpeed;
    public float timeBeforeTransition;

    private bool canRun;

    /// <summary>It turns clockwise. The direction outlasts a stop.</summary>
    private bool runRight = true;

    public bool runLeft => !runRight;

    public void CallRotate()
    {
        (Entity.LocalAngle, canRun) = (0, true);
        Run(Alternate());
    }

    public void StopRotate() => canRun = false;

    protected override void OnFrame()
    {
        if (canRun)
            Entity.LocalAngle += (runLeft ? rotationSpeed : -rotationSpeed) * Time.Delta;
    }

    private IEnumerator<Wait> Alternate()
    {
        do
        {
            yield return Wait.Seconds(timeBeforeTransition);
            runRight = !runRight;
        } while (canRun);
    }
}
