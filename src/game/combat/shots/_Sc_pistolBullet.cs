namespace Korvan.Game;

/// <summary>The projectile that every shooter fires.</summary>
public sealed partial class _Sc_pistolBullet : Component;
