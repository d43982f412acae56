namespace Korvan.Game;

/// <summary>The mixer's groups, one for each volume of the options.</summary>
public static class MixerGroups
{
    public const string Music = "MusicParentVol";
    public const string Effects = "MainSoundEffectVol";
}
