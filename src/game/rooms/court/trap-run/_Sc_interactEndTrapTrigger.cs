namespace Korvan.Game;

/// <summary>On the player: ends the trap run on reaching its end marker.</summary>
public sealed class _Sc_interactEndTrapTrigger : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == Tags.S106endTrigger && other.Get<_Sc_S106endTrigger>() is { roomEnded: false } end)
            end.endTrapRoom();
    }
}
