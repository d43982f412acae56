namespace Korvan.Content;

/// <summary>Stops the grenades that reach its trigger, which would otherwise bounce off and burst too far away.</summary>
public sealed class GrenadeCatcher : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.GetInParents<_Sc_grenade>() is { } grenade)
            (grenade.canMove, grenade.alreadyStuck) = (false, true);
    }
}
