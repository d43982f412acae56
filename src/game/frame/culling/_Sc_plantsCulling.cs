namespace Korvan.Game;

/// <summary>Marks a group of plants. It has no behaviour.</summary>
public sealed class _Sc_plantsCulling : Component;
