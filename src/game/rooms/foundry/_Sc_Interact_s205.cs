namespace Korvan.Game;

/// <summary>The drop hammer, which forges a free attack passive.</summary>
public sealed class _Sc_Interact_s205 : SetPiece
{
    private const float StunSeconds = 2;

    private static readonly Wait animWFS = Wait.Seconds(0.7f);
    private static readonly Wait secondFxWFS = Wait.Seconds(1.5f);
    private static readonly Wait endGetPassiveWFS = Wait.Seconds(0.5f);

    public _Sc_S205LdoAnim _sc_S205LdoAnim = null!;

    /// <summary>Hidden until the hammer first falls.</summary>
    public Entity embers = null!;
    public _Sc_audioEvent? startSound1;
    public _Sc_audioEvent? startSound2;
    public _Sc_audioEvent? endSound;
    public _Sc_audioEvent? chargeSound;

    public override void Interact()
    {
        if (TryBeginUse())
            Run(Forge(ThePlayer.Hub));
    }

    private IEnumerator<Wait> Forge(Sc_Cerveau player)
    {
        startSound1.PlayAt(Position);
        startSound2.PlayAt(Position);
        player.Stun(StunSeconds);
        Quake.Shake(2, 1);
        _sc_S205LdoAnim.setstate(_Sc_S205LdoAnim.Working);
        Effects.Play(EffectTags.S205LdoFx, Position);
        chargeSound.PlayAt(Position);
        yield return animWFS;
        Effects.Play(EffectTags.S205StartFx, player.Position);
        embers.Active = true;
        player.Stun(StunSeconds);
        yield return secondFxWFS;
        Quake.Shake(0.15f, 10);
        endSound.PlayAt(Position);
        Effects.Play(EffectTags.S205EndFx, player.Position);
        yield return endGetPassiveWFS;
        ForcedPassive.Offer(Passive.AttackBranch);
    }
}
