namespace Korvan.Game;

/// <summary>Gives a spawner's enemy the area within which it notices the player.</summary>
public sealed class _Sc_attributeEnemyDetectionStats : Component
{
    public float sizeCollX;
    public float sizeCollY;
    public Vector2 collPositition;

    public void setColl()
    {
        if (Entity.Find(0)?.Find(EnemyLayout.FightArea)?.Get<BoxCollider>() is { } area)
            (area.Size, area.Offset, area.Enabled) = (new Vector2(sizeCollX, sizeCollY), collPositition, true);
    }
}
