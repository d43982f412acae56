namespace Korvan.Game;

/// <summary>Lets a portal's hand out once the player has lingered in range or its patience has run out, and ends it.</summary>
public sealed class _Sc_TimeInPortal : Component
{
    /// <summary>For how long the player must stay in range.</summary>
    public float timeToSpawn;

    /// <summary>After so long the hand comes out anyway.</summary>
    public float maxTimeToSpawn;

    /// <summary>The length of the hand's rise.</summary>
    public float timeBeforeHandIdle;

    /// <summary>The length of its withdrawal.</summary>
    public float deathTime;
    public _Sc_portailVizavAnimStateV3? _portalAnim;
    public bool canRun;

    /// <summary>From the start of the rise to the end of the withdrawal.</summary>
    public bool attackOut;

    private float currentTime;
    private float currentMaxTime;
    private bool playerInRange;
    private Sequence withdrawal;

    private Entity Portal => Entity.Parent!;
    private _Sc_vizavHandAnimState _handstate => Portal.Require<_Sc_vizavHandAnimState>();
    private _Sc_zavuvizPortalAnimState _portalState => Portal.Require<_Sc_zavuvizPortalAnimState>();
    private Entity handObject => Portal[HandPortalLayout.Hand];
    private CircleCollider Grasp => Portal[HandPortalLayout.Contact].Require<CircleCollider>();

    public void DesactivateHand(bool isInstantaneous)
    {
        // Both of a hand's timers may end it, and it must be counted off once.
        bool isLeaving = withdrawal.IsRunning;
        if (!isLeaving)
            Portal.Parent?.Get<_Sc_BossSateliteManager>()?.SateliteActiveNumber(add: false);
        if (isInstantaneous)
            PutAway();
        else if (!isLeaving)
            withdrawal = Run(Withdraw());
    }

    protected override void OnFrame()
    {
        if (!canRun || attackOut)
            return;
        currentMaxTime += Time.Delta;
        if (playerInRange)
            currentTime += Time.Delta;
        if (currentMaxTime >= maxTimeToSpawn || (playerInRange && currentTime >= timeToSpawn))
            Run(LetHandOut());
    }

    protected override void OnTriggerEnter(Collider other) => playerInRange |= IsPrey(other);

    protected override void OnTriggerExit(Collider other)
    {
        if (IsPrey(other))
            (playerInRange, currentTime) = (false, 0);
    }

    private static bool IsPrey(Collider other) => other.Entity.Tag is Tags.Player or Tags.Leurre;

    private IEnumerator<Wait> LetHandOut()
    {
        (attackOut, currentTime) = (true, 0);
        _portalAnim?.setState(_Sc_portailVizavAnimStateV3.Open);
        Portal[HandPortalLayout.HandFigure].Active = true;
        Portal.Require<_Sc_hitEnnemyFeedback>().stopHit();
        _handstate.SetState(HandStates.Spawn);
        yield return Wait.Seconds(timeBeforeHandIdle);

        _handstate.SetState(HandStates.Idle);
        handObject.Active = true;
        Portal[HandPortalLayout.HitBox].Require<_Sc_VeruvuHandHealthData>().manualStart();
        Portal[HandPortalLayout.Contact].Require<_Sc_enemyContact>().manualStart();
        Grasp.Enabled = true;
    }

    private IEnumerator<Wait> Withdraw()
    {
        Grasp.Enabled = canRun = false;
        _handstate.SetState(HandStates.Death);
        _portalState.SetState(HandStates.Death);
        _portalAnim?.setState(_Sc_portailVizavAnimStateV3.Close);
        yield return Wait.Seconds(deathTime);
        handObject.Active = false;
        PutAway();
        _portalState.SetState(HandStates.Spawn);
    }

    private void PutAway()
    {
        attackOut = playerInRange = false;
        currentTime = currentMaxTime = 0;
        Portal[HandPortalLayout.HandFigure].Active = Portal.Active = false;
        Portal.SetParent(null);
    }
}
