namespace Korvan.Game;

/// <summary>The shrine that grants one survival passive for nothing.</summary>
public sealed class _Sc_interact_S105 : SetPiece
{
    private const float HoldSeconds = 3.75f;

    private static readonly Wait animWFS2 = Wait.Seconds(1);
    private static readonly Wait animWFS = Wait.Seconds(0.75f);
    private static readonly Wait secondFxWFS = Wait.Seconds(1.5f);
    private static readonly Wait endGetPassiveWFS = Wait.Seconds(0.5f);

    public _Sc_S105_ldoAnim _sc_s105LdoAnim = null!;
    public _Sc_audioEvent? startSound1;
    public _Sc_audioEvent? startSound2;
    public _Sc_audioEvent? endSound;
    public _Sc_audioEvent? chargeSound;

    public override void Interact()
    {
        if (TryBeginUse())
            Run(getSurvivalPassive());
    }

    private IEnumerator<Wait> getSurvivalPassive()
    {
        startSound1.PlayAt(Position);
        startSound2.PlayAt(Position);
        ThePlayer.Hub.Stun(HoldSeconds);
        _sc_s105LdoAnim.activation();
        yield return animWFS2;
        chargeSound.PlayAt(Position);
        yield return animWFS;
        Effects.Play(EffectTags.S105StartFx, ThePlayer.Hub.Position);
        Quake.Shake(0.85f, 2);
        yield return secondFxWFS;
        Quake.Shake(0.15f, 10);
        endSound.PlayAt(Position);
        Effects.Play(EffectTags.S105EndFx, ThePlayer.Hub.Position);
        yield return endGetPassiveWFS;
        ForcedPassive.Offer(Passive.SurvivalBranch);
    }
}
