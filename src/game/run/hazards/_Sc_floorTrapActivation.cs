namespace Korvan.Game;

/// <summary>A patch of floor spikes, which stay up or rise and sink in a rhythm.</summary>
public sealed class _Sc_floorTrapActivation : Component, ITrap
{
    public const int Permanent = 0;
    public const int Looping = 1;

    /// <summary>Rising spikes are harmless for this long.</summary>
    private const float HitBoxDelay = 0.2f;

    public int typeOfFloorTrap;
    public bool hasStartUp;
    public float delayStartUp = 0.5f;

    /// <summary>The seconds up, and the seconds down.</summary>
    public float delayLoop = 0.5f;
    public bool useOwnColl;

    /// <summary>The hit box; with <see cref="useOwnColl"/>, the trap's second child.</summary>
    public Entity Spikes = null!;
    public bool isActive;

    private bool dead;

    private Sequence nextMove;
    private Sequence arming;

    private _Sc_FloorSpikeAnimState _floorSpikeAnimState => Entity[0].Require<_Sc_FloorSpikeAnimState>();

    public void ActivateTrap(bool activate)
    {
        if (dead)
            return;
        isActive = activate;
        nextMove.Stop();
        if (!activate)
            CloseTrap(Permanent);
        else if (hasStartUp)
            nextMove = RunAfter(delayStartUp, () => OpenTrap(typeOfFloorTrap));
        else
            OpenTrap(typeOfFloorTrap);
    }

    public void permanentlyStopTraps() => dead = true;

    public void OpenTrap(int type)
    {
        _floorSpikeAnimState.setState(_Sc_FloorSpikeAnimState.Rising);
        arming.Stop();
        arming = RunAfter(HitBoxDelay, () => Spikes.Active = true);
        if (type == Looping)
            nextMove = RunAfter(delayLoop, () => CloseTrap(Looping));
    }

    public void CloseTrap(int type)
    {
        _floorSpikeAnimState.setState(_Sc_FloorSpikeAnimState.Sinking);
        arming.Stop();
        Spikes.Active = false;
        if (type == Looping && isActive)
            nextMove = RunAfter(delayLoop, () => OpenTrap(Looping));
    }

    protected override void OnCreated()
    {
        if (useOwnColl)
            Spikes = Entity[1];
    }
}
