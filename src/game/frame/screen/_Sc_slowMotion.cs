namespace Korvan.Game;

/// <summary>Slow motion that a scene switches by a flag, with the physics step shortened to match.</summary>
public sealed class _Sc_slowMotion : Singleton<_Sc_slowMotion>
{
    private const float NormalStep = 0.02f;

    public float timeValue;
    public bool slowTime;

    private bool slowMotionOn;

    protected override void OnFrame()
    {
        if (slowTime == slowMotionOn)
            return;
        slowMotionOn = slowTime;
        Time.Scale = slowTime ? timeValue : 1;
        Time.FixedStep = NormalStep * Time.Scale;
    }
}
