namespace Korvan.Game;

/// <summary>Takes the destination area that the enemy was handed.</summary>
public sealed class BDT_getDestinationCircle : AiAction
{
    public Shared<Entity?> destinationMaster = new();

    protected override void Act() =>
        destinationMaster.Value = Owner.Require<_Sc_SetDestinationCircle>()._randomPos?.Entity;
}
