namespace Korvan.Game;

/// <summary>A pop-up or a timer shown in the world, which the pilot's death puts away.</summary>
public interface IWorldOverlay
{
    void PutAway();
}
