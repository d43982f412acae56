namespace Korvan.Content;

/// <summary>The one scene in which every biome and the tutorial are played. Objects are created in the order listed.</summary>
public static class BiomeScene
{
    public static void Build(Entity scene)
    {
        InputLayer.AddTo(scene);
        CameraRig.AddTo(scene);

        // The world
        RunServices.AddTo(scene);

        // The heroes and what they fight with
        CombatServices.AddTo(scene);
        Roster.AddTo(scene);
        PlayerRoot.AddTo(scene);
        LootServices.AddTo(scene);

        // What lies over the picture
        StoryScreen.AddTo(scene);

        Hud.AddTo(scene);
        Progression.AddTo(scene);
        RunMenus.AddTo(scene);

        DeveloperTools.AddToBiome(scene);
        scene.AddChild("Scene adapter").Add<SceneAdapter>();
    }
}
