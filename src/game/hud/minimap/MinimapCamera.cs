namespace Korvan.Game;

/// <summary>Keeps the minimap's camera over the player.</summary>
public sealed class MinimapCamera : Component
{
    protected override void OnLateFrame()
    {
        if (Sc_Cerveau.Exists)
            Entity.Position = Sc_Cerveau.instance.Position;
    }
}
