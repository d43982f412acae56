namespace Korvan.Game;

/// <summary>Virivavo's cleavers: an opening cut, then cuts to the right and the left in turn, each perhaps with a shot.</summary>
public sealed class _Sc_VirivAvoCleavers() : StateDriver("idle", "leftCut", "rightCut", "doubleCut")
{
    private const int Idle = 0;
    private const int LeftCut = 1;
    private const int RightCut = 2;
    private const int DoubleCut = 3;

    /// <summary>With n of 1 or more, the attack makes n + 2 cuts.</summary>
    public int strikesAmount = 3;

    /// <summary>Each cut also fires <see cref="_attk"/>.</summary>
    public bool hasProj = true;

    public float startUp;
    public float backToIdleDelay;
    public float delayBetweenSlash;
    public float delayShoot;
    public _Sc_EnemyAttackHitBox cleaverHitboxLeft = null!;
    public _Sc_EnemyAttackHitBox cleaverHitboxRight = null!;
    public _Sc_CharaHealthOpti? enmSource;
    public _Sc_attkEnnemy _attk = null!;

    /// <summary>The boss's tree, whose aim is held still during each cut. By default the one above the cleavers.</summary>
    public BehaviourTree? enemyBehaviour;

    public void ManualStart(bool goDouble) => Run(Attack(goDouble));

    public void SetState(int state)
    {
        setAllFalse();
        setState(state);
        if (state is >= LeftCut and <= DoubleCut)
            Run(BackToIdle());
    }

    private IEnumerator<Wait> Attack(bool goDouble)
    {
        Log.Info("Cleaver_ start");
        yield return Wait.Seconds(startUp);
        Log.Info("Cleaver_ startUp");
        if (!goDouble)
            Log.Info("Cleaver_ GoFirstLeft");
        SetState(goDouble ? DoubleCut : LeftCut);
        Cut(cleaverHitboxLeft);
        Cut(cleaverHitboxRight);
        if (strikesAmount <= 0)
            yield break;

        yield return Wait.Seconds(delayBetweenSlash);
        for (int cut = 0; cut <= strikesAmount; cut++)
        {
            bool leftSlash = cut % 2 == 1;
            Log.Info(leftSlash ? "Cleaver_ GoLeft" : "Cleaver_ GoRight");
            LetFollow(false);
            SetState(leftSlash ? LeftCut : RightCut);
            Cut(leftSlash ? cleaverHitboxLeft : cleaverHitboxRight);
            yield return Wait.Seconds(delayBetweenSlash);
        }
        Log.Info("Cleaver_ Stop");
        setState(Idle);
    }

    private IEnumerator<Wait> BackToIdle()
    {
        if (hasProj)
        {
            yield return Wait.Seconds(delayShoot);
            _attk.checkTirLaunch();
        }

        yield return Wait.Seconds(hasProj ? backToIdleDelay - delayShoot : backToIdleDelay);
        LetFollow(true);
        setState(Idle);
    }

    private void Cut(_Sc_EnemyAttackHitBox hitBox) => hitBox.manualStart(enmSource, targetSent: null, isLast: false);

    private void LetFollow(bool follows)
    {
        enemyBehaviour ??= Entity.GetInParents<BehaviourTree>();
        enemyBehaviour?.Variables.Find<bool>("canfollow")?.Value = follows;
    }
}
