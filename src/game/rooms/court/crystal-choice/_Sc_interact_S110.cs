namespace Korvan.Game;

/// <summary>One of the crystals to choose from. Its type is 0 blue, 1 red or 2 green.</summary>
public sealed class _Sc_interact_S110 : SetPiece
{
    private static readonly Tint[] Tints =
    [
        new(EffectTags.S110SelectedCrystalBlue, EffectTags.S110DesactivateBlue, _Sc_ZodavidoStatue_S110.Blue),
        new(EffectTags.S110SelectedCrystalRed, EffectTags.S110DesactivateRed, _Sc_ZodavidoStatue_S110.Red),
        new(EffectTags.S110SelectedCrystalGreen, EffectTags.S110DesactivateGreen, _Sc_ZodavidoStatue_S110.Green),
    ];

    public float delayCrystal;
    public int crystalType;
    public bool canShakeOnEnter;
    public _Sc_spawnObject_S103 _sc_objSpawner = null!;
    public _Sc_CrystalsManager_S110 _crystalManager = null!;
    public _Sc_ZodavidoStatue_S110? _sc_zodavidoStatue;

    /// <summary>Carries the crystal's rig.</summary>
    public Entity visual = null!;
    public Entity glow = null!;
    public Entity breakPoint = null!;
    public _Sc_audioEvent? ExploStart;
    public _Sc_audioEvent? ExploEnd;

    public bool wasChosen;

    private Tint? OwnTint => Tints.ElementAtOrDefault(crystalType);

    public override void Interact()
    {
        if (TryBeginUse())
            Run(DesactivateObjects());
    }

    public void Break()
    {
        RunAfter(0.3f, () => visual.Require<Rig>().Renderer.Enabled = false);
        glow.Active = false;
        if (OwnTint is { } tint)
            Effects.Play(tint.BreakEffect, breakPoint.Position);
        Effects.Play(EffectTags.BurstImpact, Position);
    }

    protected override void OnArrived()
    {
        if (!canShakeOnEnter)
            return;
        canShakeOnEnter = false;
        visual.ShakePosition(0.3f, strength: 0.5f, vibrato: 50, fadeOut: false);
        RunAfter(0.5f, resetCanShake);
    }

    private void resetCanShake() => canShakeOnEnter = true;

    private IEnumerator<Wait> DesactivateObjects()
    {
        ExploStart.PlayFlat();
        wasChosen = true;
        _crystalManager.launchSpawning(delayCrystal + 1);
        Quake.Shake(delayCrystal + 1, 1);
        if (OwnTint is { } tint)
        {
            _sc_zodavidoStatue?.setColorAnim(tint.StatueColor);
            Effects.Play(tint.ChoiceEffect, _sc_objSpawner.Position);
        }
        yield return Wait.Seconds(delayCrystal);
        Run(spawnObj());
    }

    private IEnumerator<Wait> spawnObj()
    {
        yield return Wait.Seconds(0.45f);
        _crystalManager.desactivation();
        yield return Wait.Seconds(0.4f);
        _sc_objSpawner.launchSpawn(fromShop: true);
        Quake.Shake(0.1f, 7);
        ExploEnd.PlayFlat();
    }

    /// <summary>What goes with a crystal's colour.</summary>
    private sealed record Tint(string ChoiceEffect, string BreakEffect, int StatueColor);
}
