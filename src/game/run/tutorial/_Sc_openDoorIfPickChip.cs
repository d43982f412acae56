namespace Korvan.Game;

/// <summary>Opens a room's doors once a chip has been in this zone and has left it.</summary>
public sealed class _Sc_openDoorIfPickChip : Component
{
    private const int ChipInside = 1;
    private const int Opened = 2;

    public _Sc_DoorSystem? _doorsystem;

    private int steps;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != Tags.PuceObject)
            return;
        Log.Info("detectPuce");
        if (steps < ChipInside)
            steps = ChipInside;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Entity.Tag != Tags.PuceObject || steps != ChipInside)
            return;
        steps = Opened;

        // The chip also leaves when the run is torn down around it.
        if (_Sc_roundManager.Exists)
            _doorsystem?.SetDoorInactive(fromTriggerSalle: false);
    }
}
