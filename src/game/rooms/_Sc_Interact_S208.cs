namespace Korvan.Game;

/// <summary>The pedestal that calls one wave after another.</summary>
public sealed class _Sc_Interact_S208 : _Sc_interactScript
{
    public int currentPhase;
    public bool inCombat;
    public bool canInteract;
    public bool canSpawnWave;

    [Unbuilt]
    public override void Interact() { }

    [Unbuilt]
    public void setSocleState(bool ending) { }

    [Unbuilt]
    public void setProgressObjUpAnim() { }

    [Unbuilt]
    public void launchAnim() { }
}
