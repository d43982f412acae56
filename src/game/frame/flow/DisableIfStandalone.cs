namespace Korvan.Game;

/// <summary>Hides what has no place in a desktop build.</summary>
public sealed class DisableIfStandalone : Component
{
    protected override void OnCreated() => Entity.Active = false;
}
