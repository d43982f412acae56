namespace Korvan.Game;

/// <summary>A volume's slider. It is heard as it moves, and saved when it is hidden.</summary>
public sealed class _Sc_VolumeSlider : Component
{
    private const int Percent = 100;
    private const int RangeInDecibels = 45;

    public Slider mySlider = null!;
    public Label volumeNumberText = null!;
    public string targetGroup = MixerGroups.Effects;

    private float soundValue;
    private float prevValue;

    private ref float SavedVolume =>
        ref targetGroup == MixerGroups.Music
            ? ref _Sc_OptionsToSave.instance.musicVolume
            : ref _Sc_OptionsToSave.instance.effectsVolume;

    public void setNewValue()
    {
        soundValue = mySlider.Value * Percent;
        // A hair is added so that a value such as 0.7, which a float holds as 0.69999, still reads 70.
        var whole = Math.Max(0, (int)(soundValue + 1e-3f));
        volumeNumberText.Text = $"{whole}%";
        Audio.Mixer[targetGroup] = whole == 0 ? Decibels.Silence : whole * RangeInDecibels / Percent - RangeInDecibels;
    }

    protected override void OnCreated() => mySlider.Changed += _ => setNewValue();

    protected override void OnEnabled()
    {
        if (targetGroup == MixerGroups.Effects)
            DisplayInput.instance.SetSelectedGameObject(mySlider.Entity);
        mySlider.SetSilently(SavedVolume / Percent);
        prevValue = mySlider.Value;
        setNewValue();
    }

    protected override void OnDisabled()
    {
        if (mySlider.Value == prevValue)
            return;
        SavedVolume = soundValue;
        _Sc_OptionsToSave.instance.saveOptions();
    }
}
