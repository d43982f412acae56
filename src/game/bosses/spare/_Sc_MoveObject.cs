namespace Korvan.Game;

/// <summary>Slides its object towards a point: once, to and fro, or again and again with rests between.</summary>
public sealed class _Sc_MoveObject : Component
{
    private const float Arrived = 0.001f;

    public Entity movePoint1 = null!;
    public float speed;

    /// <summary>It rests for <see cref="delay"/>, moves for as long, and starts over.</summary>
    public bool hasDelay;
    public float delay;

    /// <summary>Once it is reached, the point is mirrored through the world's origin.</summary>
    public bool hasReturn = true;

    private bool canMove = true;
    private Vector2 startPos;
    private bool knowsStart;
    private Sequence cycle;

    public void manualStart()
    {
        if (!knowsStart)
            (startPos, knowsStart) = (Position, true);
        Entity.Position = startPos;
        canMove = !hasDelay;
        Stop(cycle);
        if (hasDelay)
            cycle = Run(RestAndMove());
    }

    protected override void OnStart() => manualStart();

    protected override void OnFrame()
    {
        if (!canMove)
            return;
        Entity.Position = Maths.MoveTowards(Position, movePoint1.Position, speed * Time.Delta);
        if (hasReturn && Entity.DistanceTo(movePoint1) < Arrived)
            movePoint1.Position = -movePoint1.Position;
    }

    private IEnumerator<Wait> RestAndMove()
    {
        yield return Wait.Seconds(delay);
        canMove = true;
        yield return Wait.Seconds(delay);
        manualStart();
    }
}
