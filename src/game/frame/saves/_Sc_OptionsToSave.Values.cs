namespace Korvan.Game;

public sealed partial class _Sc_OptionsToSave
{
    /// <summary>From 0 to 100, as is <see cref="musicVolume"/>.</summary>
    public float effectsVolume = FullVolume;
    public float musicVolume = FullVolume;

    /// <summary>60 frames a second instead of 30.</summary>
    public bool unlockFPS = true;
    public bool showDashButton = true;
    public int lastSaveFileUsed;

    /// <summary>The column of the text tables: a <see cref="Languages"/> plus 1.</summary>
    public int languageUsed = English;
    public Vector2 resolution;
    public bool fullscreen = true;

    /// <summary>0 is the better set-up, 1 the lighter.</summary>
    public int graphicsQuality;
    public bool chromaticAberration = true;
    public bool motionBlur = true;
    public bool filmGrain = true;

    /// <summary>0 none, 1 normal, 2 soft.</summary>
    public int screenShakeMode = 1;
    public float brightness;
    public bool firstLaunch = true;
}
