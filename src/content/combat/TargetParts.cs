namespace Korvan.Content;

/// <summary>What areas, and the things that shots hit, are built from.</summary>
public static class TargetParts
{
    private const float CageSpeed = 240;
    private const float CageGap = 5;
    private const float SliceGap = 4;

    /// <summary>Overhead first, then in pairs downward.</summary>
    private static readonly float[] SliceAngles = [90, 18, 162, 234, 306];

    /// <summary>Gives the object the circle of a damaging area.</summary>
    public static Entity AsArea(this Entity entity, float radius, bool armed = true)
    {
        entity.Layer = Layers.Area;
        entity.Add(
            new CircleCollider
            {
                Radius = radius,
                IsTrigger = true,
                Enabled = armed,
            }
        );
        return entity;
    }

    /// <summary>Appends the wheel on which shots orbit an enemy or the player, to the root or to a holder below it.</summary>
    public static _Sc_GravitatingBullets AddCageOrbit(
        this Entity root,
        float radius,
        int anchors = 6,
        Entity? holder = null
    )
    {
        var orbit = new _Sc_GravitatingBullets
        {
            isAutomatic = true,
            automaticParent = (holder ?? root).AddChild("Cage"),
            speed = CageSpeed,
        };
        for (int i = 0; i < anchors; i++)
        {
            // An anchor lies to the side of its arm, so that a shot which faces along the arm faces along its orbit.
            var arm = orbit.automaticParent.AddChild("Arm");
            arm.LocalAngle = i * 360f / anchors;
            arm.AddChild("Anchor", new(0, -radius));
            orbit.anchorTable.Add(new());
        }
        return root.Add(orbit);
    }

    /// <summary>Gives an enemy the places around its body on which shots orbit, and wait for a combo slice.</summary>
    public static void AddShotAnchors(this _Sc_CharaHealthOpti health, Entity holder, float bodyRadius)
    {
        health.Entity.AddCageOrbit(bodyRadius + CageGap, holder: holder);
        health.komboSliceParent = holder.AddChild("Slices");
        foreach (float angle in SliceAngles)
        {
            var arm = health.komboSliceParent.AddChild("Arm");
            arm.LocalAngle = angle;
            arm.AddChild("Anchor", new(bodyRadius + SliceGap, 0)).LocalAngle = 180;
        }
    }

    /// <summary>Makes the object a warning line along its own right axis.</summary>
    public static _Sc_LineRendererSign AsWarningLine(this Entity entity, float width = 1) =>
        entity.Add(
            new _Sc_LineRendererSign
            {
                line = entity.Add(new LineRenderer { Width = width, SortingLayer = SortingLayer.Ground }),
                lookingMaterial = BeamLooks.Aiming,
                activatingMaterial = BeamLooks.Firing,
                naturakSpawnPoint = true,
            }
        );
}
