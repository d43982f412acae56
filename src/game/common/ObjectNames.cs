namespace Korvan.Game;

/// <summary>The names of the objects that are found or recognised by name.</summary>
public static class ObjectNames
{
    public const string Player1 = "Player1";
    public const string DungeonParent = "DungeonParent";
    public const string PilotAndRobotMaster = "PilotAndRobotMaster";
    public const string TextManager = "TextManager";
    public const string LootMaster = "LootMaster";
    public const string DamageMaster = "DamageMaster";
    public const string MainCameraParent = "MainCameraParent";
    public const string Assignator = "Assignator";
    public const string Vizav = "ZavuvizPrefabV1";

    /// <summary>The hurt box of a flyer, which sets off barrels.</summary>
    public const string EnnemyColliderFly = "ennemyColliderFly";
}
