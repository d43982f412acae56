namespace Korvan.Game;

/// <summary>Dims the screen but for one HUD widget, and points an arrow at it.</summary>
public sealed class TutorialHelper : Singleton<TutorialHelper>
{
    /// <summary>Holds an arrow that points up when it is not turned.</summary>
    public Entity m_Root = null!;
    public Spotlight m_Mask = null!;
    public Animator m_Animator = null!;
    public Vector2 circleSize = new(220);

    /// <param name="target">Null hides the pointer.</param>
    /// <param name="useCircle">Whether the hole is round, or has the target's own shape.</param>
    public void SetArrowTarget(Entity? target, bool useCircle)
    {
        m_Animator.SetBool("Show", target != null);
        if (target == null)
            return;
        m_Root.LocalAngle = (target.Position - m_Root.Position).Angle() - 90;
        m_Mask.IsRound = useCircle;
        m_Mask.UiRect.Size = useCircle ? circleSize : target.UiRect.Size;
        m_Mask.Entity.Position = target.Position;
    }
}
