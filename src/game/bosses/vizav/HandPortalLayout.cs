namespace Korvan.Game;

/// <summary>The children of the portal out of which one of Vizav's hands comes.</summary>
public static class HandPortalLayout
{
    public static readonly ChildPath Sign = new(0, 0);

    /// <summary>Also the range trigger, and the ticker of the portal's tree.</summary>
    public static readonly ChildPath Timer = new(1);

    /// <summary>Shown from the moment at which the hand starts to rise.</summary>
    public static readonly ChildPath HandFigure = new(5);

    /// <summary>Active once the hand has risen.</summary>
    public static readonly ChildPath Hand = new(6);
    public static readonly ChildPath Contact = new(6, 0);
    public static readonly ChildPath HitBox = new(6, 1);
    public static readonly ChildPath DamageNumbers = new(6, 2);
}
