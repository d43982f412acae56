namespace Korvan.Content;

/// <summary>Calls something when the player steps into its trigger.</summary>
public sealed class PlayerZone : Component
{
    public required Action Entered { get; init; }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsPlayer())
            Entered();
    }
}
