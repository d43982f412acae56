namespace Korvan.Game;

/// <summary>The content of the options file.</summary>
public sealed class _Sc_OptionsData(_Sc_OptionsToSave source) : SaveRecord
{
    private const string MarkerText = "krvn-opt";

    public float musicVolumeToSave = source.musicVolume;
    public float effectsVolumeToSave = source.effectsVolume;
    public bool unlockFPS = source.unlockFPS;
    public bool showDashButton = source.showDashButton;
    public int lastSaveFileUsedToSave = source.lastSaveFileUsed;
    public int languageUsedToSave = source.languageUsed;
    public int[] resolutionToSave = [(int)source.resolution.X, (int)source.resolution.Y];
    public bool fullscreenToSave = source.fullscreen;
    public int graphicsQualityToSave = source.graphicsQuality;
    public bool chromaticAberrationToSave = source.chromaticAberration;
    public bool motionBlurToSave = source.motionBlur;
    public bool filmGrainToSave = source.filmGrain;
    public int screenShakeModeToSave = source.screenShakeMode;
    public float brightnessToSave = source.brightness;

    // Markers, always written with the same values and never read back.
    public string TestCorruptionToSave = MarkerText;
    public string test2CorruptiondataToSave = MarkerText;
    public float testCorruptionFloatToSave = 15;
    public bool testCorruptionBoolToSave = true;
    public int[]? testCorruptionVector2ToSave;

    public bool firstLaunchToSave = source.firstLaunch;

    public void CopyTo(_Sc_OptionsToSave holder)
    {
        holder.musicVolume = musicVolumeToSave;
        holder.effectsVolume = effectsVolumeToSave;
        holder.unlockFPS = unlockFPS;
        holder.showDashButton = showDashButton;
        holder.lastSaveFileUsed = lastSaveFileUsedToSave;
        holder.languageUsed = languageUsedToSave;
        holder.resolution = new(resolutionToSave[0], resolutionToSave[1]);
        holder.fullscreen = fullscreenToSave;
        holder.graphicsQuality = graphicsQualityToSave;
        holder.chromaticAberration = chromaticAberrationToSave;
        holder.motionBlur = motionBlurToSave;
        holder.filmGrain = filmGrainToSave;
        holder.screenShakeMode = screenShakeModeToSave;
        holder.brightness = brightnessToSave;
        holder.firstLaunch = firstLaunchToSave;
    }
}
