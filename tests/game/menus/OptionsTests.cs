namespace Korvan.Tests;

/// <summary>The settings, used through the main menu.</summary>
public sealed class OptionsTests
{
    private static _Sc_OptionsToSave Options => _Sc_OptionsToSave.instance;

    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Touch)]
    public void EveryOptionAppliesAtOnceAndOutlastsARestart(InputDevice device)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        object[] changed;
        using (var host = new Host(dataFolder: folder))
        {
            var menu = host.StartMainMenu();
            var user = new MenuUser(host, device);
            var (before, level) = (Values(), Audio.Mixer[MixerGroups.Music]);
            user.Use("menuSettings");

            foreach (var slider in menu.m_MenuOptions.GetAllInChildren<Slider>())
            {
                user.Reach(user.Points ? slider.Track!.Entity : slider.Entity);
                user.Move("UIHorizontal", user.Points ? 0 : -1);
            }
            foreach (var row in menu.m_MenuOptions.GetAllInChildren<OptionCycler>())
            {
                user.Reach(user.Points ? row.Entity.GetAllInChildren<Button>()[^1].Entity : row.Entity);
                user.Move("UIHorizontal", user.Points ? 0 : 1);
            }
            Assert.NotEqual(level, Audio.Mixer[MixerGroups.Music]);
            Assert.Equal(Options.languageUsed, Texts.Language);

            user.Back();
            Assert.True(menu.m_MainMenu.Active);
            Assert.Equal(device == InputDevice.Touch, menu.m_Settings.State == ControlState.Normal);
            changed = Values();
            Assert.All(before.Zip(changed), pair => Assert.NotEqual(pair.First, pair.Second));
        }

        using (var host = new Host(dataFolder: folder))
        {
            MenuScenarios.Options(host);
            Assert.Equal(changed, Values());
            Assert.Equal("Français", Scene.All<_Sc_GameplayOptionList>().Single(row => row.isLanguage).valueLabel.Text);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(1f, "100%", 0)]
    [InlineData(0.5f, "50%", -23)]
    [InlineData(0.01f, "1%", -45)]
    [InlineData(0.004f, "0%", -80)]
    public void ASliderSetsItsLevel(float value, string shown, float decibels)
    {
        using var host = new Host();
        MenuScenarios.Options(host);
        var volume = Scene.Find<_Sc_VolumeSlider>()!;

        volume.mySlider.Value = value;

        Assert.Equal((shown, decibels), (volume.volumeNumberText.Text, Audio.Mixer[volume.targetGroup]));
    }

    private static object[] Values() =>
        [
            Options.effectsVolume,
            Options.musicVolume,
            Options.graphicsQuality,
            Options.unlockFPS,
            Options.screenShakeMode,
            Options.languageUsed,
            Options.showDashButton,
        ];
}
