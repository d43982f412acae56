namespace Korvan.Game;

/// <summary>Presets of a box collider on another object.</summary>
public sealed class _Sc_ColliderValuesManager : Component
{
    public List<shape> shapeTable = [];
    public BoxCollider? targetCollider;

    public void setShape(int shapeSent)
    {
        if (targetCollider == null)
            return;
        var preset = shapeTable[shapeSent];
        targetCollider.Offset = new(preset.xOffset, preset.yOffset);
        targetCollider.Size = new(preset.xScale, preset.yScale);
    }

    /// <summary>One offset and size.</summary>
    public sealed record shape(float xOffset, float yOffset, float xScale, float yScale);
}
