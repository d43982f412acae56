namespace Korvan.Game;

// The second body is the first child of the first.
public sealed partial class _Sc_dharuAnimState
{
    /// <summary>How long the first body is still drawn once the second has appeared.</summary>
    public const float OverlapSeconds = 1.2f;

    public _Sc_hitEnnemyFeedback _enemyFeedBack = null!;

    /// <summary>Enters the second phase with 2, or goes back to the first body, unseen and at rest, with 1.</summary>
    public void changePhase(int newPhase)
    {
        var first = Entity.Skeleton(disjointed: true);
        var second = first[0];
        bool isSecond = newPhase == 2;
        if (isHit)
            EndFlash();

        currentPhase = newPhase;
        _enemyFeedBack.changeSkeleton(newPhase);
        second.ShowSkeleton(isSecond);
        Bind(isSecond ? second : first);
        if (isSecond)
            RunAfter(OverlapSeconds, () => first.ShowSkeleton(false));
        SetState(NumberInPhase(isSecond ? "phase 2" : "static starte", newPhase));
    }

    /// <summary>The number by which a phase knows a state.</summary>
    public static int NumberInPhase(string state, int phase) =>
        (phase == 2 ? SecondPhase : FirstPhase).Index().First(entry => entry.Item == state).Index;
}
