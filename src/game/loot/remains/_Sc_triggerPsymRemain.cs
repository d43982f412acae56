namespace Korvan.Game;

/// <summary>Turns the orbs that the player touches into energy.</summary>
public sealed class _Sc_triggerPsymRemain : Component
{
    public string tagToCheck = Tags.PsymRemain;
    public _Sc_audioEvent? pickUpSound;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != tagToCheck || other.Get<_Sc_psymRemainsPickUp>() is not { looted: false } orb)
            return;
        orb.looted = true;
        var energy = Sc_Cerveau.instance._sc_energieRobot;
        energy.Award(orb.psymValue);
        orb._sc_psymRemainsMovement.getEnergy();
        pickUpSound.PlayFlat();
    }
}
