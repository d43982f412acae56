/*
 * Keeps a separate set of child indexes for each kind of pickup, because the same part sits at a
 * different place in each. Code must know the kind before it picks a path: the priced trigger is
 * child 7 of a health pack, but 8 of an energy pack and 5 of a key. No two sets can be swapped,
 * even where several of their entries agree.
 */
namespace Korvan.Game;

/// <summary>The children of each kind of pickup, from its root.</summary>
public static class PickupLayout
{
    /// <summary>A health pack.</summary>
    public static class Health
    {
        public static readonly ChildPath Trigger = new(1);
        public static readonly ChildPath Visual = new(2);
        public static readonly ChildPath PricedTrigger = new(7);
        public static readonly ChildPath SecondVisual = new(8);
        /// <summary>
        /// Child 0 of the holder that comes right after the second visual, here 8 and then 9;
        /// energy packs and keys keep the same order.
        /// </summary>
        public static readonly ChildPath PriceBubble = new(9, 0);
    }

    /// <summary>An energy pack.</summary>
    public static class Energy
    {
        public static readonly ChildPath Trigger = new(1);
        public static readonly ChildPath Visual = new(2);
        public static readonly ChildPath PricedTrigger = new(8);
        public static readonly ChildPath SecondVisual = new(9);
        public static readonly ChildPath PriceBubble = new(10, 0);
    }

    /// <summary>A key.</summary>
    public static class Key
    {
        public static readonly ChildPath Trigger = new(1);
        public static readonly ChildPath Visual = new(2);
        public static readonly ChildPath PricedTrigger = new(5);
        public static readonly ChildPath SecondVisual = new(8);
        public static readonly ChildPath PriceBubble = new(9, 0);
    }

    /// <summary>A chip.</summary>
    public static class Chip
    {
        public static readonly ChildPath Trigger = new(0);
        public static readonly ChildPath SelectionMark = new(1);
        public static readonly ChildPath PricedTrigger = new(6);
        /// <summary>
        /// Chips, weapons and abilities have no second visual listed, so the bubble's holder comes
        /// right after the priced trigger, here 6 and then 7.
        /// </summary>
        public static readonly ChildPath PriceBubble = new(7, 0);
        public static readonly ChildPath Mesh = new(8, 0);
    }

    /// <summary>A weapon, whose visual is appended when it is armed.</summary>
    public static class Weapon
    {
        public static readonly ChildPath Trigger = new(0);
        public static readonly ChildPath PricedTrigger = new(3);
        public static readonly ChildPath PriceBubble = new(4, 0);
        /// <summary>
        /// Resolves only once the weapon is armed, and only if the root had exactly five children,
        /// 0 to 4, before the visual was appended.
        /// </summary>
        public static readonly ChildPath Visual = new(5);
        public static readonly ChildPath Mesh = new(5, 0);
    }

    /// <summary>A tactical ability.</summary>
    public static class Ability
    {
        public static readonly ChildPath Trigger = new(0);
        public static readonly ChildPath PricedTrigger = new(5);
        public static readonly ChildPath PriceBubble = new(6, 0);
    }

    /// <summary>A flying coin.</summary>
    public static class Coin
    {
        public static readonly ChildPath Visual = new(0);
        public static readonly ChildPath Trail = new(1);
    }
}
