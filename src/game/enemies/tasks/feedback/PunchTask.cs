namespace Korvan.Game;

/// <summary>A task that can punch a skeleton's scale, by a share of its size at rest.</summary>
public abstract class PunchTask : AiCondition
{
    public Entity? Skeleton_;
    public Vector2 scaleMultiplier;
    public float duree;

    private Vector2 baseScale;

    // The skeleton may be mirrored already.
    protected override void OnAwake() => baseScale = Vector2.Abs(Skeleton_?.LocalScale ?? Vector2.Zero);

    protected void Punch()
    {
        if (Skeleton_ == null)
            return;
        var facing = new Vector2(Skeleton_.LocalScale.X > 0 ? 1 : -1, 1);
        Skeleton_.PunchScale(baseScale * scaleMultiplier * facing, duree);
    }
}
