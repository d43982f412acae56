/*
 * Builds the collision matrix from nothing: Install switches every layer off, gives the two
 * general layers a broad mask, then adds single pairs through Meet. The order matters, because a
 * mask replaces what a layer had, while Meet only adds to it.
 */
using static Korvan.Game.Layers;

namespace Korvan.Game;

/// <summary>Which layers collide and raise triggers. Pairs that no handler needs stay off, above all those of shots.</summary>
public static class LayerMatrix
{
    public static void Install()
    {
        for (int layer = 0; layer < LayerMask.LayerCount; layer++)
            Physics.SetLayersMetBy(layer, LayerMask.None);

        // Map and BossPen are in no pair below either, so they meet nothing. A newly added layer
        // meets Default unless it is listed here.
        var apart = LayerMask.Of(Map, RailMark, CullingLayer, CullingZone, BossPen);
        Physics.SetLayersMetBy(Default, ~apart);
        Physics.SetLayersMetBy(IgnoredByRays, ~apart);

        // Meeting is mutual, so each pair is listed once.
        Meet(PlayerProj, [EnemyTrigger, EnemyProj, EnemyAttack, Area, LdObject, Prop, Player, RailMark]);
        Meet(EnemyProj, [Player, EnemyAttack, Area, LdObject, Prop]);
        Meet(Area, [Player, EnemyTrigger, EnemyAttack, LdObject, Hole, Prop]);
        Meet(EnemyAttack, [Player, EnemyTrigger, EnemyAttack, LdObject, Prop]);
        Meet(Player, [EnemyTrigger, LdObject, Hole, Prop, Pickup]);
        Meet(PlayerReach, [Pickup, LdObject, Prop]);
        Meet(EnemyTrigger, [Prop]);
        // The layer is listed with itself because, after the clearing, two colliders of one layer
        // meet only if that pair is switched on too.
        Meet(EnnemyWallBlocker, [EnnemyWallBlocker, LdObject, Hole, Prop]);
        Meet(Flyer, [Flyer, LdObject]);
        Meet(LooseItem, [LdObject, Hole, Bare, Lee]);
        Meet(Lee, [Player, EnnemyWallBlocker, Flyer]);
        Meet(Sensor, [Player, PlayerReach, PlayerTrap, EnemyTrigger, EnnemyWallBlocker, EnemyAttack]);
        Meet(Sensor, [Sensor, LdObject, Hole, Prop, Pickup, LooseItem]);
        Meet(CullingZone, [CullingLayer, Player, EnemyTrigger]);
    }

    private static void Meet(int layer, ReadOnlySpan<int> others)
    {
        foreach (int other in others)
            Physics.SetLayersMeet(layer, other);
    }
}
