/*
 * Holds a table of layouts, each with a component that marks it and the child paths that must
 * exist around that component. ProblemsOf picks the layouts whose mark the entity carries, finds
 * the root with RootOf and looks up each path from there. An entity with several marks is checked
 * against each of those layouts.
 */
using System.Reflection;

namespace Korvan.Tools;

/// <summary>Reports trees that lack a child which the rules reach by its place, or the component that they expect there.</summary>
public sealed class LayoutCheck : ITreeCheck
{
    /// <summary>The component that marks the root of each layout, and the places that every such tree has.</summary>
    private static readonly (Type Mark, (ChildPath Path, Type? Carries)[] Places)[] Layouts =
    [
        (
            typeof(_Sc_enemySpawnSteps),
            [
                (EnemyLayout.Skeleton, null),
                (EnemyLayout.HurtBox, typeof(Collider)),
                (EnemyLayout.WallBlocker, typeof(CircleCollider)),
                (EnemyLayout.Detection, typeof(BehaviourManualTick)),
                (EnemyLayout.DamageNumbers, null),
                (EnemyLayout.HealthBar, null),
            ]
        ),
        (typeof(_Sc_pistolBullet), [(ShotLayout.Trigger, typeof(Collider))]),
        (
            typeof(_Sc_TriggerSalleEnemies),
            [(RoomLayout.DoorSet, typeof(_Sc_DoorSystem)), (RoomLayout.MapDrawing, null)]
        ),
        (typeof(_Sc_doorResize), AllOf(typeof(DoorLayout))),
        (typeof(_Sc_OpenSpeedRunDoor), AllOf(typeof(GateLayout))),
        (typeof(_Sc_Chest), [(ChestLayout.SpawnPoint, null), (ChestLayout.Visual, null), (ChestLayout.Closed, null)]),
        (typeof(_Sc_moneyMovement), AllOf(typeof(PickupLayout.Coin))),
        (typeof(Sc_Cerveau), [(PlayerLayout.ChasePoint, null), (PlayerLayout.OrbitHolder, null)]),
        (typeof(_Sc_piloteHealth), [.. AllOf(typeof(BodyLayout)), .. AllOf(typeof(PilotLayout))]),
    ];

    public IEnumerable<string> ProblemsOf(Entity entity)
    {
        // The mark is sought on the entity itself and not below it, as the tree pass hands over
        // the children one by one.
        foreach (var (mark, places) in Layouts.Where(layout => Has(entity, layout.Mark)))
        foreach (var (path, carries) in places)
        {
            // The component is tested only on a child that was found, so a place gives at most one
            // problem.
            if (RootOf(entity, mark).Find(path) is not { } child)
                yield return $"with a {mark.Name} it needs the child {path}";
            else if (carries != null && !Has(child, carries))
                yield return $"with a {mark.Name} it needs a {carries.Name} on the child {path}";
        }
    }

    // These two sit on a child of their layout's root.
    private static Entity RootOf(Entity marked, Type mark) =>
        mark == typeof(_Sc_Chest) || mark == typeof(_Sc_OpenSpeedRunDoor) ? marked.Parent ?? marked : marked;

    /// <summary>
    /// A derived type counts too, so a CircleCollider would do for a Collider if it inherits from
    /// it.
    /// </summary>
    private static bool Has(Entity entity, Type component) =>
        entity.GetAll<object>().Exists(component.IsInstanceOfType);

    /// <summary>
    /// Turns the public static fields of a layout class into places without a component. Each such
    /// field must hold a ChildPath, or the cast throws, but a path added there is checked with no
    /// change here.
    /// </summary>
    private static (ChildPath, Type?)[] AllOf(Type layout) =>
        [
            .. layout
                .GetFields(BindingFlags.Public | BindingFlags.Static)
                .Select(field => ((ChildPath)field.GetValue(null)!, (Type?)null)),
        ];
}
