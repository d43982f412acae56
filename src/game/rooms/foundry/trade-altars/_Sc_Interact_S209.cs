namespace Korvan.Game;

/// <summary>An altar that trades a heart's receptacle for a shield, or the reverse, as often as the pilot can pay.</summary>
public sealed class _Sc_Interact_S209 : SetPiece
{
    public _Sc_s209LdoAnimState _209AnimState = null!;

    /// <summary>From paying to receiving. The player is held meanwhile.</summary>
    public float totaldelay = 1;

    /// <summary>True for the altar that takes a shield.</summary>
    public bool mode;
    public _Sc_audioEvent? healthSound;
    public _Sc_audioEvent? shieldSound;

    protected override string PromptKey =>
        mode ? "interactionObjectSacrificeShield" : "interactionObjectSacrificeHeart";

    public override void Interact()
    {
        if (!canInteract)
            return;
        var pilot = ThePlayer.Hub._sc_piloteHealth;
        if ((mode ? pilot.currentShield : pilot.CurrentHealth) < 1)
            SystemMessage.instance.DisplayMessage(mode ? SystemMessage.NoShield : SystemMessage.NoHearts);
        else
            Run(SwitchReceptacles(pilot));
    }

    private IEnumerator<Wait> SwitchReceptacles(_Sc_piloteHealth pilot)
    {
        _209AnimState.setstate(mode ? _Sc_s209LdoAnimState.Shield : _Sc_s209LdoAnimState.Heart);
        ThePlayer.Hub.Stun(totaldelay);
        Effects.Play(mode ? EffectTags.SacrificeShield209 : EffectTags.SacrificeHealth209, ThePlayer.Hub.Position);
        if (mode)
            pilot.removeShield(1);
        else
            pilot.damageReceptacles();
        Quake.Shake(totaldelay, 0.15f);
        yield return Wait.Seconds(totaldelay);
        Quake.Shake(0.15f, 0.5f);
        if (mode)
            pilot.calculateBonusHealth();
        else
            pilot.addShield(1, usefx: true);
        (mode ? healthSound : shieldSound).PlayOn(Get<SoundSource>());
    }
}
