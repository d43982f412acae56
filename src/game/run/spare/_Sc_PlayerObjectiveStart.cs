/*
 * Hands the speaker its dialogue, objective and room, then registers this component with the
 * objective HUD; activateTargets separately starts the objective on each listed target.
 */
namespace Korvan.Game;

/// <summary>Has a character, its fifth child, announce the first objective.</summary>
public sealed class _Sc_PlayerObjectiveStart : Component
{
    private const int SpeakerChild = 4;

    public OnBoardingObjectiveData? myObjectiveDataToSend;
    public dialogueData? myDialogueDataToSend;
    public bool endDialLaunchFight;
    public _Sc_TriggerSalleEnemies? roomToSend;
    public List<Entity> targetsList = [];

    public void manualStart()
    {
        // Without a dialogue nothing is announced, and the HUD is not given this component either.
        if (myDialogueDataToSend == null)
            return;
        var speaker = Entity[SpeakerChild].Require<_Sc_dialogueOnPnj>();
        speaker.Announce(myDialogueDataToSend, myObjectiveDataToSend);
        // A flag that is already true stays so, even when endDialLaunchFight is false.
        speaker.startOnBoardingFight |= endDialLaunchFight;
        speaker.lastOnBoardingRoom = roomToSend;
        _Sc_onBoardingObjectiveHud.instance._sc_PlayerObjective = this;
    }

    public void activateTargets()
    {
        foreach (var target in targetsList)
            target.Require<_Sc_onBoardingTarget>().objectiveStart();
    }
}
