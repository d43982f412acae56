namespace Korvan.Game;

/// <summary>Reads a menu action every frame across scenes, as a place to stop a debugger.</summary>
public sealed class _Sc_DebugMappingActions : Component
{
    public bool giveActionsPressed;

    protected override void OnCreated() => Entity.SurvivesLoads = true;

    protected override void OnFrame() => _ = giveActionsPressed && Input.Pressed("UIVertical");
}
