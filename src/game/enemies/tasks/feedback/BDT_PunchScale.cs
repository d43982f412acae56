namespace Korvan.Game;

/// <summary>Punches the scale of a skeleton, whichever way it faces.</summary>
public sealed class BDT_PunchScale : AiAction
{
    public Entity? Skeleton_;
    public Vector2 scaleMultiplier;
    public float duree;

    public static void Punch(Entity? skeleton, Vector2 share, float seconds)
    {
        if (skeleton != null)
            skeleton.PunchScale(skeleton.LocalScale * share, seconds);
    }

    protected override void Act() => Punch(Skeleton_, scaleMultiplier, duree);
}
