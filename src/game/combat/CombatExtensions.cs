using System.Diagnostics.CodeAnalysis;

namespace Korvan.Game;

/// <summary>The questions and small steps that all damaging things share.</summary>
public static class CombatExtensions
{
    /// <summary>Whether this is the hurt box of an enemy's own body, which a boss's hand is not.</summary>
    public static bool IsEnemyHurtBox(this Collider collider, [NotNullWhen(true)] out _Sc_CharaHealthOpti? health)
    {
        bool isHurtBox = collider.Entity is { Layer: Layers.EnemyTrigger, Tag: Tags.Enemy };
        health = isHurtBox ? collider.OnParent<_Sc_CharaHealthOpti>() : null;
        return health != null;
    }

    /// <summary>Whether this is the trigger of an enemy shot.</summary>
    public static bool IsEnemyShot(this Collider collider, [NotNullWhen(true)] out _Sc_bulletTriggerEnemy? trigger)
    {
        bool isShot = collider.Entity is { Tag: Tags.Bullet, Parent.Tag: Tags.EnnemyDamage };
        trigger = isShot ? collider.Get<_Sc_bulletTriggerEnemy>() : null;
        if (isShot && trigger == null && App.IsDeveloper)
            Log.Warning($"_Sc_bulletTriggerEnemy is NULL {collider.Entity.Name}");
        return trigger != null;
    }

    /// <summary>A component on the direct parent, where the owner of a collider usually sits.</summary>
    public static T? OnParent<T>(this Component component)
        where T : class => component.Entity.Parent?.Get<T>();

    /// <summary>Turns the entity so that its right axis points at a place.</summary>
    public static void Face(this Entity entity, Vector2 point) => entity.Angle = (point - entity.Position).Angle();

    /// <summary>Lists an item once, or takes it off the list.</summary>
    public static void SetListed<T>(this List<T> list, T item, bool listed)
    {
        if (!listed)
            list.Remove(item);
        else if (!list.Contains(item))
            list.Add(item);
    }

    /// <summary>Switches an optional object on or off.</summary>
    public static void SetActive(this Entity? entity, bool active)
    {
        if (entity != null)
            entity.Active = active;
    }

    /// <summary>Switches an optional component on or off.</summary>
    public static void SetEnabled(this Component? component, bool enabled)
    {
        if (component != null)
            component.Enabled = enabled;
    }

    /// <summary>The affliction when its condition holds, else none.</summary>
    public static Afflictions If(this Afflictions affliction, bool holds) => holds ? affliction : Afflictions.None;
}
