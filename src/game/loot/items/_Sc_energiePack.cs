namespace Korvan.Game;

/// <summary>Refills the Korvan's energy.</summary>
public sealed class _Sc_energiePack() : ItemPickUp("interactionObjectPsym", vanishTime: 0.5f)
{
    public float energieToGive = 100;
    public _Sc_audioEvent? energyPickUpSound;
    public _Sc_audioEvent? energyPickUpSound2;
    public bool giveFullEnergy;

    /// <summary>A tutorial pack cannot be recycled, nor taken before its lesson.</summary>
    public bool isOnBoardingPickUp;

    protected override int MapKind => _Sc_MiniMapIconDisplay.EnergyPack;
    protected override bool MayRecycle => base.MayRecycle && !isOnBoardingPickUp;

    private static float MissingEnergy =>
        Sc_Cerveau.instance._sc_energieRobot.maxEnergy - _Sc_energieRobot.currentEnergy;

    public void pickUpEnergy()
    {
        if (giveFullEnergy)
            energieToGive = MissingEnergy;
        Sc_Cerveau.instance._sc_energieRobot.incrementEnergyPickUp(energieToGive, fromOnBoarding: false);
        energyPickUpSound.PlayFlat();
        energyPickUpSound2.PlayFlat();
        Consume(alwaysRestocks: false);
    }

    protected override bool CheckUse()
    {
        if (isOnBoardingPickUp && !_Sc_TutorialProgression.instance.canPickUpPsym)
            return false;
        if (IsWithheld)
            return Refuse(SystemMessage.Wanted);
        return MissingEnergy > 0 || Refuse(SystemMessage.EnergyFull);
    }

    protected override void Use() => pickUpEnergy();

    protected override void BecomeCurrent(Sc_Cerveau player) => player._sc_energiePack = this;

    protected override void Vanish()
    {
        if (myParent.GetInChildren<_Sc_onBoardingTarget>() is { } target)
            target.targetValidation(hasDial: false, myDial: null, startFight: false, roomFight: null);
        base.Vanish();
    }
}
