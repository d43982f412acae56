namespace Korvan.Content;

/// <summary>What areas, and the things that shots hit, are built from.</summary>
public static class TargetParts
{
    private const float CageSpeed = 240;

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

    /// <summary>Appends the wheel on which shots orbit an enemy or the player.</summary>
    public static _Sc_GravitatingBullets AddCageOrbit(this Entity root, float radius, int anchors = 6)
    {
        var orbit = new _Sc_GravitatingBullets { automaticParent = root.AddChild("Cage"), speed = CageSpeed };
        for (int i = 0; i < anchors; i++)
        {
            // An anchor lies to the side of its arm, so that a shot which faces along the arm faces along its orbit.
            var arm = orbit.automaticParent.AddChild("Arm");
            arm.LocalAngle = i * 360f / anchors;
            orbit.anchorTable.Add(new() { spawnPoint = arm.AddChild("Anchor", new(0, -radius)) });
        }
        return root.Add(orbit);
    }

    /// <summary>Appends the five anchors on which the shots of a combo slice wait, facing the enemy.</summary>
    public static void AddSliceAnchors(this _Sc_CharaHealthOpti health, float radius)
    {
        health.komboSliceParent = health.Entity.AddChild("Slice anchors");
        foreach (float angle in (ReadOnlySpan<float>)[0, -35, 35, 70, -70])
        {
            var arm = health.komboSliceParent.AddChild("Arm");
            arm.LocalAngle = angle;
            arm.AddChild("Anchor", new(-radius, 0));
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
