namespace Korvan.Game;

/// <summary>Drives scenery that flinches at shots, and at being brushed or trodden on.</summary>
public sealed class _Sc_animatedEnviro : Component
{
    /// <summary>The player's touch plays the hit; otherwise it crushes the prop.</summary>
    public bool hasHit = true;

    /// <summary>After a hit, the prop rests in another idle.</summary>
    public bool hasHitIdle;

    private Animator objAnim => Entity[0].Require<Animator>();

    public void hitAnim()
    {
        objAnim.SetBool("hit", true);
        RunAfter(
            0.5f,
            () =>
            {
                objAnim.SetBool("hit", false);
                objAnim.SetBool("idle", !hasHitIdle);
                objAnim.SetBool("idleHit", hasHitIdle);
            }
        );
    }

    public void ecraseAnim(bool crushed) => objAnim.SetBool("ecrase", crushed);

    protected override void OnCreated() => objAnim.SetBool("idle", true);
}
