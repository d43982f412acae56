namespace Korvan.Tools;

public sealed partial class Host
{
    private const string ServicesScene = "Services";

    /// <summary>Makes the services that live as long as the app, as the title does, and nothing else.</summary>
    public void StartServices(bool tutorialDone = true)
    {
        Scenes.Register(ServicesScene, TitleScene.AddServices);
        Scenes.LoadNow(ServicesScene);
        Frames();
        _Sc_DataToSave.instance.hasDoneTutorial |= tutorialDone;
    }

    /// <summary>Goes straight to the main menu.</summary>
    public MainMenu StartMainMenu(bool tutorialDone = true)
    {
        StartServices(tutorialDone);
        // The slot menu reads the slot anew whenever it opens.
        _Sc_DataToSave.instance.Save();
        Scenes.LoadNow(SceneLoader.MenuScene);
        Frames(2);
        return Scene.Find<MainMenu>()!;
    }
}
