namespace Korvan.Engine;

/// <summary>The clip that a rig is playing, and how far it has got.</summary>
public sealed class RigTrack
{
    internal RigTrack() { }

    /// <summary>Null when nothing plays.</summary>
    public RigClip? Clip { get; internal set; }

    public bool Loop { get; set; }

    /// <summary>Seconds played, counting on through loops and past the end.</summary>
    public float Time { get; set; }

    public float TimeScale { get; set; } = 1;

    public bool IsFinished => Clip == null || (!Loop && Time >= Clip.Duration);

    /// <summary>Seconds by which a loop is out of step with its neighbours'.</summary>
    internal float Phase { get; set; }

    /// <summary>The place in the clip, 0..1, some seconds ago.</summary>
    internal float Progress(float ago = 0)
    {
        if (Clip is not { Duration: > 0 })
            return 1;
        var laps = (Time + Phase - ago * TimeScale) / Clip.Duration;
        return Loop ? laps - MathF.Floor(laps) : Math.Clamp(laps, 0, 1);
    }

    internal void CopyFrom(RigTrack other) =>
        (Clip, Loop, Time, TimeScale, Phase) = (other.Clip, other.Loop, other.Time, other.TimeScale, other.Phase);
}
