namespace Korvan.Game;

/// <summary>The convulsions of Virivavo's death, and the blast in which she vanishes.</summary>
public sealed class _Sc_VirivavoDeathFeedback : Component
{
    /// <summary>From the start to the blast.</summary>
    public const float SecondsToBlast = 4.2f;

    private const float BlastSeconds = 0.75f;

    private static readonly Tremor[] Tremors =
    [
        new(2, 0.116f, 6, 1, Pause: 2.25f),
        new(0.4f, 0.667f, 0.4f, 2.25f, Pause: 0.5f),
        new(0.25f, 0.583f, 0.25f, 2.25f, Pause: 0.25f),
        new(0.25f, 0.5f, 0.25f, 2.25f, Pause: 0.2f),
        new(0.25f, 0.416f, 0.25f, 2.25f, Pause: 0.1f),
        new(3, 0.333f, 3, 2.25f, Pause: 0.9f),
    ];

    public Entity virivavoSkel = null!;

    public void manualStart() => Run(Convulse());

    private IEnumerator<Wait> Convulse()
    {
        foreach (var tremor in Tremors)
            yield return tremor.Play(virivavoSkel);

        Tremor.ShakeCamera(BlastSeconds, 7.5f);
        virivavoSkel.Active = false;
        Require<_Sc_virivavoAnimState>().changePhase(1, isStart: false);
        yield return Wait.Seconds(BlastSeconds);
        Tremor.ShakeCamera(6, 1);
    }
}
