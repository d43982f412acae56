namespace Korvan.Game;

/// <summary>A launch component that serves all abilities of its kind. Equipping one tunes it.</summary>
public abstract class TunedLaunch : Component
{
    /// <summary>A copy to fire the rest of a launch from, since the next ability may tune the component meanwhile.</summary>
    protected static T AsTuned<T>(T launch)
        where T : TunedLaunch => (T)launch.MemberwiseClone();
}
