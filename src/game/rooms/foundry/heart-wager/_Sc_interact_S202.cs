namespace Korvan.Game;

/// <summary>The altar that takes a heart in pawn. A fight won without a hit returns it, and sinks the spikes.</summary>
public sealed class _Sc_interact_S202 : SetPiece
{
    private const int FewestHearts = 2;
    private const int SunkenOrder = 10;

    public _Sc_TriggerSalleEnemies? myCombatRoom;

    /// <summary>Bars the way to the prize.</summary>
    public Entity collBloquant = null!;
    public Entity FxParent = null!;
    public _Sc_S202CoeurAnimations _sc_coeurAnimations = null!;
    public _Sc_S202PiquesAnimations _sc_piquesAnimations1 = null!;
    public _Sc_S202PiquesAnimations _sc_piquesAnimations2 = null!;
    public _Sc_audioEvent? startSound;
    public _Sc_audioEvent? endSoundCharge;
    public _Sc_audioEvent? endSound;

    public bool combatLaunched;

    /// <summary>A hit on the pilot now loses the room.</summary>
    public bool canBeHit;
    public bool hasBeenHit;

    private static _Sc_piloteHealth Pilot => ThePlayer.Hub._sc_piloteHealth;

    public override void Interact()
    {
        if (!canInteract || combatLaunched)
            return;
        if (Pilot.CurrentHealth < FewestHearts)
            SystemMessage.instance.DisplayMessage(SystemMessage.NoHearts);
        else if (TryBeginUse())
            Run(Pay());
    }

    /// <summary>Ends the fight as a loss.</summary>
    public void hitEndRoom()
    {
        if (!canBeHit)
            return;
        StopWatchingHits();
        myCombatRoom?.S102ForcedEndFight();
        endSoundCharge.PlayAt(Position);
        Quake.Shake(3, 1, vibrato: 30, randomness: 50);
        _sc_coeurAnimations.setEndLose();
        Effects.Play(EffectTags.S202EndLoseFx, FxParent.Position);
        RunAfter(1.15f, () => Quake.Shake(0.5f, 3, vibrato: 15, randomness: 30));
    }

    /// <summary>Ends the fight as a win, unless the pilot was hit.</summary>
    public void desacCollBloquant()
    {
        if (hasBeenHit)
            return;
        StopWatchingHits();
        Run(Win());
    }

    private void StopWatchingHits() => (canBeHit, Pilot.interactS202) = (false, null);

    private IEnumerator<Wait> Pay()
    {
        startSound.PlayAt(Position);
        Quake.Shake(1, 1);
        Effects.Play(EffectTags.S202StartFx, FxParent.Position);
        yield return Wait.Seconds(0.6f);
        _sc_coeurAnimations.setIdleOn();
        Pilot.heartDamage();
        yield return Wait.Seconds(0.5f);
        // A hit taken in another room, by a player who has walked out meanwhile, is no part of the wager.
        while (myCombatRoom is { HoldsPlayer: false })
            yield return Wait.Frame;
        Pilot.interactS202 = this;
        canBeHit = combatLaunched = true;
        myCombatRoom?.startFight();
    }

    private IEnumerator<Wait> Win()
    {
        Effects.Play(EffectTags.S202EndLoseFx, FxParent.Position);
        _sc_coeurAnimations.setEndWin();
        Quake.Shake(1.8f, 2);
        Effects.Play(EffectTags.S202EndWinStartFx, FxParent.Position);
        yield return Wait.Seconds(1.5f);
        Quake.Shake(0.5f, 8.5f);
        Effects.Play(EffectTags.S202EndWinFx, FxParent.Position);
        yield return Wait.Seconds(0.5f);
        Pilot.InstantHealCharacter(1);
        Pilot.healFeedback(1);
        endSound.PlayAt(Position);
        yield return Wait.Seconds(0.75f);
        _sc_piquesAnimations1.setActive();
        _sc_piquesAnimations2.setActive();
        yield return Wait.Seconds(1);
        collBloquant.Require<BoxCollider>().Enabled = false;
        LayFlat(_sc_piquesAnimations1);
        LayFlat(_sc_piquesAnimations2);
    }

    private static void LayFlat(Component spikes)
    {
        var group = spikes.Entity.Parent!.Require<SortingGroup>();
        (group.SortingLayer, group.SortingOrder) = (SortingLayer.Background, SunkenOrder);
    }
}
