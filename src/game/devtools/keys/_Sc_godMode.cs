namespace Korvan.Game;

/// <summary>G makes the pilot immortal for the rest of the scene.</summary>
public sealed class _Sc_godMode : Component
{
    protected override void OnFrame()
    {
        if (DebugKeys.Pressed(Key.G) && Sc_Cerveau.Exists)
            Sc_Cerveau.instance._sc_piloteHealth.godMode = true;
    }
}
