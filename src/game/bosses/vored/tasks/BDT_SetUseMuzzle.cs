namespace Korvan.Game;

/// <summary>Switches the muzzle flashes of every gun on an object.</summary>
public sealed class BDT_SetUseMuzzle : AiAction
{
    public Entity gunToUse = null!;
    public bool useMuzzle;

    private readonly List<_Sc_attkEnnemy> attks = [];

    protected override void OnAwake() => gunToUse.GetAll(attks);

    protected override void Act()
    {
        foreach (var gun in attks)
            gun.useMuzzle = useMuzzle;
    }
}
