namespace Korvan.Game;

/// <summary>The shrine that grants one survival passive for nothing.</summary>
public sealed class _Sc_interact_S105 : PassiveMachine
{
    private const float HoldSeconds = 3.75f;

    private static readonly Wait animWFS2 = Wait.Seconds(1);
    private static readonly Wait animWFS = Wait.Seconds(0.75f);

    public _Sc_S105_ldoAnim _sc_s105LdoAnim = null!;

    protected override IEnumerator<Wait> Working() => getSurvivalPassive();

    private IEnumerator<Wait> getSurvivalPassive()
    {
        ThePlayer.Hub.Stun(HoldSeconds);
        _sc_s105LdoAnim.activation();
        yield return animWFS2;
        chargeSound.PlayAt(Position);
        yield return animWFS;
        Effects.Play(EffectTags.S105StartFx, ThePlayer.Hub.Position);
        Quake.Shake(0.85f, 2);
        Run(Granting(Passive.SurvivalBranch, EffectTags.S105EndFx));
    }
}
