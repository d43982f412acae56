namespace Korvan.Content;

/// <summary>Takes the player's kit away when the tutorial begins, and keeps the pilot's dialogues in step with the objectives.</summary>
public sealed class TutorialStage : Component
{
    private static readonly OnBoardingObjectiveData Equip = Objectives.Of("Equip");

    protected override void OnCreated() => _Sc_dialogueOnPnj.DialogueStarted += OnDialogue;

    protected override void OnStart()
    {
        Scene.Find<_Sc_applyTutorialLockers>()!.applyAllLocks();

        // The gauge outlives scenes, and a full one would spoil both of its lessons.
        Sc_Cerveau.instance._sc_energieRobot.resetEnergy();
    }

    /// <summary>The objective asks for the gear sooner than its screen would let itself be opened.</summary>
    protected override void OnLateFrame()
    {
        var gear = PersoRecapScreen.instance;
        if (gear.canOpenOnBoarding || _Sc_onBoardingObjectiveHud.instance.currentObjectiveData != Equip)
            return;
        gear.canOpenOnBoarding = true;
        GameEvents.ShowInventoryButton?.Invoke(true);
    }

    protected override void OnDestroyed() => _Sc_dialogueOnPnj.DialogueStarted -= OnDialogue;

    private static void OnDialogue(_Sc_dialogueOnPnj? speaker)
    {
        // Nobody can dodge while talking.
        if (speaker != null)
        {
            _Sc_TriggerSalleEnemies.RemoveEnemyShots();
            return;
        }

        // Until the next entrance announces an objective, the pilot speaks only on having finished one.
        var pilot = _Sc_dialogueOnPnj.OfPilot;
        (pilot.launchObjective, pilot.successObjective) = (false, true);

        // A quick player boards before the pointer comes up, and nothing else would take it away.
        TutorialHelper.instance.SetArrowTarget(target: null, useCircle: true);
    }
}
