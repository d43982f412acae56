namespace Korvan.Game;

/// <summary>The machine that grants a skill point, and has it spent at once.</summary>
public sealed class _Sc_interact_S204 : SetPiece
{
    private static readonly int[] Branches = [Passive.SurvivalBranch, Passive.AttackBranch, Passive.EnergyBranch];

    public Entity skeletonChild = null!;
    public Entity fxParent = null!;
    public _Sc_audioEvent? activationSound;

    public override void Interact()
    {
        if (!TryBeginUse())
            return;
        Run(Teach());
        activationSound.PlayAt(Position);
    }

    private IEnumerator<Wait> Teach()
    {
        this.Pulse(skeletonChild.Require<Animator>(), "activation", Wait.Seconds(2.5f));
        Quake.Rumble(1.4f, 0.5f);
        Effects.Play(EffectTags.S204StartFx, fxParent.Position);
        yield return Wait.Seconds(1.45f);
        Quake.Shake(1, 2, vibrato: 20, randomness: 65);
        yield return Wait.Seconds(1);
        ThePlayer.Hub._sc_playerPassiveStats.gainSkillPoints(1);

        // This menu closes only on a pick.
        if (Branches.Any(branch => PassivePools.Of(branch).Count > 0))
            Pause.instance.PassivePause(specialOpen: true, fromS204: true);
    }
}
