namespace Korvan.Game;

/// <summary>Frees an object that was made for one launch once it has switched itself off.</summary>
public sealed class SingleUse : Component
{
    protected override void OnDeactivated() => Entity.Destroy();
}
