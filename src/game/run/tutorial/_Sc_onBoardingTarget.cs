namespace Korvan.Game;

/// <summary>Something that an objective shows, and that reports when it has been dealt with.</summary>
public sealed class _Sc_onBoardingTarget : Component
{
    /// <summary>It hides until its objective starts.</summary>
    public bool doStart = true;

    public void objectiveStart()
    {
        // Its first activation may be this very one.
        doStart = false;
        Entity.Active = true;
    }

    public void targetValidation(
        bool hasDial,
        dialogueData? myDial,
        bool startFight,
        _Sc_TriggerSalleEnemies? roomFight
    )
    {
        if (hasDial && myDial != null)
        {
            _Sc_dialogueOnPnj.OfPilot.Say(myDial, startFight ? roomFight : null);
            return;
        }
        _Sc_onBoardingObjectiveHud.instance.objectiveProgress();
        Entity.Active = false;
    }

    protected override void OnCreated()
    {
        if (doStart)
            Entity.Active = false;
    }
}
