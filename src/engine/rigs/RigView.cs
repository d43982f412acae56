namespace Korvan.Engine;

/// <summary>The side from which a rig with several sheets is seen.</summary>
public enum RigView
{
    Side,
    Front,
    Back,
}
