namespace Korvan.Content;

/// <summary>The screen on which the player picks a Korvan and its upgrades.</summary>
public static partial class RobotSelectionScreen
{
    public static SelectionPerso AddTo(Entity panels)
    {
        var root = panels.AddBox("Robot selection");
        root.Active = false;
        return root.Add<SelectionPerso>();
    }
}
