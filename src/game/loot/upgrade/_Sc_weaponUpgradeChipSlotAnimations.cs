namespace Korvan.Game;

/// <summary>Plays the outcome of an attempt on one slot of the upgrade menu.</summary>
public sealed class _Sc_weaponUpgradeChipSlotAnimations : Component
{
    private static readonly string[] States = ["idle", "unlock", "unlockCritic", "unlockFail"];
    private static readonly Wait OutcomeTime = Wait.Real(2.5f);

    public void idle() => Require<Animator>().SetOnly("idle", States);

    public void unlock(bool critic) => Play(critic ? "unlockCritic" : "unlock");

    public void unlockFail() => Play("unlockFail");

    private void Play(string state)
    {
        var myAnimator = Require<Animator>();
        StopAll();
        myAnimator.SetOnly(state, States);
        myAnimator.Play(state);
        RunAfter(OutcomeTime, idle);
    }
}
