namespace Korvan.Content;

/// <summary>Hands all designer data to the open world.</summary>
public static class GameContent
{
    /// <summary>The scene in which the game starts.</summary>
    public const string FirstScene = "Title";

    /// <summary>Registers the scenes and resources. No scene is loaded yet.</summary>
    public static void Install()
    {
        Glyphs.DefineKeyCaps();
        Controls.Install();
        LayerMatrix.Install();
        PoolCatalog.Install();
        Flows.Install();
        Fonts.Expected = TextStyles.InFights;
        Scenes.Register(FirstScene, TitleScene.Build);
        Scenes.Register(SceneLoader.MenuScene, MainMenuScene.Build);
        Scenes.Register(SceneLoader.BiomeScene, BiomeScene.Build);
        Scenes.Register(TestScene.Name, TestScene.Build);
    }
}
