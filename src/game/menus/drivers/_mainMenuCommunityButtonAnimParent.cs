namespace Korvan.Game;

/// <summary>Marks the parent of a link button. It has no behaviour.</summary>
public sealed class _mainMenuCommunityButtonAnimParent : Component;
