using System.Runtime.CompilerServices;

namespace Korvan.Engine;

/// <summary>
/// Something that can be destroyed, and compares equal to null from then on. Test with <c>== null</c>:
/// <c>?.</c>, <c>??</c> and <c>is null</c> do not see destruction.
/// </summary>
public abstract class SceneObject
{
    /// <summary>True once the destruction has taken effect, at the end of the frame that asked for it.</summary>
    public bool IsDestroyed { get; internal set; }

    /// <summary>True from the call to <see cref="Destroy()"/> on.</summary>
    public bool IsDoomed { get; private protected set; }

    public static bool operator ==(SceneObject? left, SceneObject? right) =>
        ReferenceEquals(left, right) || (left is null ? right!.IsDestroyed : right is null && left.IsDestroyed);

    public static bool operator !=(SceneObject? left, SceneObject? right) => !(left == right);

    /// <summary>Destroys this at the end of the frame. An entity takes its components and children with it.</summary>
    public void Destroy()
    {
        if (IsDoomed)
            return;
        IsDoomed = true;
        World.Current.Graph.Doom(this);
    }

    /// <summary>Destroys this after a delay in game time.</summary>
    public void Destroy(float delay) => World.Current.Calls.Schedule(owner: null, Wait.Seconds(delay), Destroy);

    public sealed override bool Equals(object? obj) => ReferenceEquals(this, obj);

    public sealed override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    internal abstract void DestroyNow();

    /// <summary>
    /// Logs a use that comes too late, as <c>?.</c> lets through. Since errors fail tests and tools, none stays unseen.
    /// </summary>
    private protected void ExpectAlive(string name)
    {
        if (IsDestroyed)
            Log.Error($"{name} is used after its destruction, which only == sees:\n{Environment.StackTrace}");
    }
}
