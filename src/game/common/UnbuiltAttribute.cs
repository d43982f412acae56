namespace Korvan.Game;

/// <summary>Marks a member that exists so that its callers compile, but does nothing yet.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class UnbuiltAttribute : Attribute;
