namespace Korvan.Game;

/// <summary>Adds an offset to a vector, which it first reads from an object's position or scale if it has one.</summary>
public sealed class BDT_ModifyVector3 : AiAction
{
    public Entity? vectorSource;
    public bool usePosition;
    public Shared<Vector2> originalvector = Vector2.Zero;
    public float xOffset;
    public float yOffset;

    protected override void Act()
    {
        if (vectorSource != null)
            originalvector.Value = usePosition ? vectorSource.Position : vectorSource.LocalScale;
        originalvector.Value += new Vector2(xOffset, yOffset);
    }
}
