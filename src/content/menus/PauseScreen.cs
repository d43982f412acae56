namespace Korvan.Content;

/// <summary>The pause menu.</summary>
public static class PauseScreen
{
    private const float ButtonWidth = 480;

    public static void AddTo(Entity scene, Entity shortcuts)
    {
        var screen = scene.AddChild("Pause menu").AsScreen(ScreenOrder.Menus);
        var menu = screen.Add(new PauseMenu { pauseButton = shortcuts });
        var group = screen.Add(new UiGroup { Alpha = 0 });
        screen.AddDimmer(0.55f);

        var panel = screen.AddMenu(14).At(0, -30);
        panel.AddImage("title/emblem", 190).Floating().At(Anchor.Top, 0, 120);
        panel.AddLocalised("pauseTitle", TextStyles.Title).Aligned(Anchor.Bottom).UiRect.Height = 110;
        panel.AddDivider(ButtonWidth);
        menu.firstButton = AddEntry(panel, menu, "pauseResume", menu.ResumeGame).Entity;
        menu.playAgainButton = AddEntry(panel, menu, "pausePlayAgain", menu.PlayAgain).Entity.Parent!;
        menu.quitText = AddEntry(panel, menu, "pauseQuit", menu.QuitGame).Entity.GetInChildren<_Sc_LoadTextlanguage>()!;

        var footer = screen.AddFooter();
        footer.AddBackHint("pauseResume");
        footer.AddSelectHint();

        screen.Animated(
            Controllers.Panel(panel, a => group.Alpha = a, "Start", "Close", seconds: 0.25f),
            realTime: true
        );
        screen.Add<_Sc_pauseMenuAnimations>();
    }

    private static Button AddEntry(Entity panel, PauseMenu menu, string key, Action onClick)
    {
        var entry = panel.AddChild(key).Sized(ButtonWidth + 120, 92);
        var pointers = entry.AddGroup("Pointers");
        pointers.Entity.AddImage("ui/arrow", 36).At(Anchor.Left, 0, 6);
        pointers.Entity.AddImage("ui/arrow", 36).At(Anchor.Right, 0, 6).Pivoted(Anchor.Centre).Mirrored();

        Clip Showing(float alpha) => new Clip().Float(a => pointers.Alpha = a, (0, alpha));
        var looks = Controllers
            .Pulses("Rest", "Select", "Pressed")
            .With("Rest", Showing(0))
            .With("Select", Showing(1).Scale(pointers.Entity, (0, 1.1f, 1), (0.12f, 1, 1)))
            .With("Pressed", Showing(1).Scale(pointers.Entity, (0, 1, 1), (0.08f, 0.94f, 1)));
        entry.Animated(looks, realTime: true);

        var button = entry.AddKeyButton(key, onClick, ButtonWidth);
        var driver = button.Entity.Add<_pauseButtonAnimation>();
        button.Selected += driver.setButtonSelect;
        button.Deselected += driver.setButtonUnSelect;
        button.Clicked += driver.setButtonPressed;
        menu.buttonList.Add(button);
        return button;
    }
}
