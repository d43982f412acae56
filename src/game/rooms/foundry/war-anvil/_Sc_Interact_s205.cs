namespace Korvan.Game;

/// <summary>The drop hammer, which forges a free attack passive.</summary>
public sealed class _Sc_Interact_s205 : PassiveMachine
{
    private const float StunSeconds = 2;

    private static readonly Wait animWFS = Wait.Seconds(0.7f);

    public _Sc_S205LdoAnim _sc_S205LdoAnim = null!;

    /// <summary>Hidden until the hammer first falls.</summary>
    public Entity embers = null!;

    protected override IEnumerator<Wait> Working() => Forge(ThePlayer.Hub);

    private IEnumerator<Wait> Forge(Sc_Cerveau player)
    {
        player.Stun(StunSeconds);
        Quake.Shake(2, 1);
        _sc_S205LdoAnim.setstate(_Sc_S205LdoAnim.Working);
        Effects.Play(EffectTags.S205LdoFx, Position);
        chargeSound.PlayAt(Position);
        yield return animWFS;
        Effects.Play(EffectTags.S205StartFx, player.Position);
        embers.Active = true;
        player.Stun(StunSeconds);
        Run(Granting(Passive.AttackBranch, EffectTags.S205EndFx));
    }
}
