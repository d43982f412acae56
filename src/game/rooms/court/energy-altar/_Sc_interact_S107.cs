namespace Korvan.Game;

/// <summary>The altar that gives an item once it has been fed enough of the Korvan's energy.</summary>
public sealed class _Sc_interact_S107 : SetPiece
{
    private const float ErrorSeconds = 1;

    private static readonly Wait giveEnergyWFS = Wait.Seconds(0.5f);
    private static readonly Wait machineReadyWFS = Wait.Seconds(1);
    private static readonly Wait machineFullWFS = Wait.Seconds(1);
    private static readonly Wait spawnObjWFS = Wait.Seconds(1);

    /// <summary>The share of the maximum energy that one feeding takes.</summary>
    public float energyCost = 0.25f;
    public int energyNeeded = 4;
    public _Sc_spawnObject_S103 _sc_objSpawner = null!;
    public _Sc_ldoAnim_S107 _sc_ldoAnimS107 = null!;

    /// <summary>Shown for a moment when the energy is short.</summary>
    public Entity errorAnim = null!;
    public _Sc_audioEvent? interactSound;
    public _Sc_audioEvent? chargeSound;
    public _Sc_audioEvent? endSound;

    public int energyCount;

    public bool IsFull => energyCount >= energyNeeded;

    public override void Interact()
    {
        if (!canInteract)
            return;
        canInteract = false;
        giveEnergy();
        if (!IsFull)
            RunAfter(giveEnergyWFS, EndUse);
    }

    public void changeEnergyVisual() => _sc_ldoAnimS107.setHit(energyCount);

    public void setErrorAnimFalse() => errorAnim.Active = false;

    protected override void OnStart() => setErrorAnimFalse();

    private void giveEnergy()
    {
        var energy = ThePlayer.Hub._sc_energieRobot;
        float cost = energy.maxEnergy * energyCost;
        if (_Sc_energieRobot.currentEnergy < cost)
        {
            notEnoughEnergy();
            return;
        }
        energyCount++;
        energy.S107giveEnergy(cost);
        checkEnergy();
        interactSound.PlayFlat();
    }

    private void notEnoughEnergy()
    {
        Quake.Shake(0.25f, 0.75f);
        errorAnim.Active = true;
        CallLater(ErrorSeconds, setErrorAnimFalse);
    }

    private void checkEnergy()
    {
        Quake.Shake(0.5f, 1.5f);
        Effects.Play(EffectTags.S107GiveEnergyFx, ThePlayer.Hub.Position);
        changeEnergyVisual();
        if (!IsFull)
            return;
        removeInteractText();
        Run(spawnObj());
    }

    private IEnumerator<Wait> spawnObj()
    {
        Quake.Shake(0.5f, 1);
        yield return machineReadyWFS;
        chargeSound.PlayFlat();
        Quake.Shake(2, 1.5f);
        yield return machineFullWFS;
        Effects.Play(EffectTags.S107SpawnPickUpFx, _sc_objSpawner.Position);
        yield return spawnObjWFS;
        _sc_objSpawner.launchSpawn(fromShop: true);
        Quake.Shake(0.1f, 7);
        endSound.PlayFlat();
    }
}
