namespace Korvan.Game;

/// <summary>The backdrop that closes around the dying pilot.</summary>
public sealed class _Sc_PlayerDeathBackgroundAnimState : Component
{
    /// <summary>The copy last shown; a pool holds them.</summary>
    public static _Sc_PlayerDeathBackgroundAnimState? instance;

    public void setState()
    {
        instance = this;
        var myAnimator = Require<Animator>();
        myAnimator.Enabled = true;
        myAnimator.Play("death");
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(instance, this))
            instance = null;
    }
}
