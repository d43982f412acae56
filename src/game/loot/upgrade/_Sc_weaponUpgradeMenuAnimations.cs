namespace Korvan.Game;

/// <summary>Opens and closes the upgrade menu's animator.</summary>
public sealed class _Sc_weaponUpgradeMenuAnimations : Component
{
    private static readonly string[] States = ["open", "idle", "close", "idleVide"];

    public void open() => Play("open", seconds: 2, then: "idle");

    public void close() => Play("close", seconds: 1.25f, then: "idleVide");

    private void Play(string state, float seconds, string then)
    {
        var myAnimator = Require<Animator>();
        StopAll();
        myAnimator.SetOnly(state, States);
        RunAfter(Wait.Real(seconds), () => myAnimator.SetOnly(then, States));
    }
}
