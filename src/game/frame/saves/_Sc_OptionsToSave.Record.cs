namespace Korvan.Game;

public sealed partial class _Sc_OptionsToSave : ISaved
{
    private const string MarkerText = "krvn-opt";
    private const float MarkerNumber = 15;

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

    string ISaved.RecordName => "_Sc_OptionsData";

    void ISaved.VisitMembers(IMemberVisitor visitor)
    {
        int[] size = [(int)resolution.X, (int)resolution.Y];
        visitor.Member("musicVolumeToSave", ref musicVolume);
        visitor.Member("effectsVolumeToSave", ref effectsVolume);
        visitor.Member("unlockFPS", ref unlockFPS);
        visitor.Member("showDashButton", ref showDashButton);
        visitor.Member("lastSaveFileUsedToSave", ref lastSaveFileUsed);
        visitor.Member("languageUsedToSave", ref languageUsed);
        visitor.Member("resolutionToSave", ref size);
        visitor.Member("fullscreenToSave", ref fullscreen);
        visitor.Member("graphicsQualityToSave", ref graphicsQuality);
        visitor.Member("chromaticAberrationToSave", ref chromaticAberration);
        visitor.Member("motionBlurToSave", ref motionBlur);
        visitor.Member("filmGrainToSave", ref filmGrain);
        visitor.Member("screenShakeModeToSave", ref screenShakeMode);
        visitor.Member("brightnessToSave", ref brightness);
        Marker("TestCorruptionToSave", MarkerText);
        Marker("test2CorruptiondataToSave", MarkerText);
        Marker("testCorruptionFloatToSave", MarkerNumber);
        Marker("testCorruptionBoolToSave", true);
        Marker<int[]?>("testCorruptionVector2ToSave", null);
        visitor.Member("firstLaunchToSave", ref firstLaunch);
        resolution = new(size[0], size[1]);

        // Always written with the same value; what is read is dropped.
        void Marker<T>(string name, T value) => visitor.Member(name, ref value);
    }
}
