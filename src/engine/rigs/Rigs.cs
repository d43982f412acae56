namespace Korvan.Engine;

/// <summary>Short ways to put a rig on an object.</summary>
public static class Rigs
{
    /// <summary>Adds a rig with its renderer.</summary>
    public static Rig AddRig(this Entity entity, RigData data, float size = 1)
    {
        var rig = entity.Add(new Rig { Data = data, Size = size });
        _ = rig.Renderer;
        return rig;
    }

    /// <inheritdoc cref="AddRig(Entity, RigData, float)"/>
    public static Rig AddRig(this Entity entity, string sheet, Motion motion = Motion.Auto, float size = 1) =>
        entity.AddRig(new RigData(sheet, motion), size);
}
