namespace Korvan.Game;

/// <summary>The warning sign of a ground strike, which may grow along a curve.</summary>
public sealed class _Sc_tambourinSignAnimator : Component
{
    public const int Start = 0;
    public const int Idle = 1;
    public const int Death = 2;

    private const float StartSeconds = 0.25f;
    private const float DeathSeconds = 0.2f;

    public bool manualGrow;
    public Curve growthCurve = Curve.Constant(1);
    public float speed = 1;
    public float totalTime = 1;
    public Vector2 originalScale;

    private bool canGrow;
    private float currentTime;
    private int state = -1;

    public void SetState(int newState)
    {
        if (Get<Animator>() is not { } myAnimator)
            return;
        if (newState is >= Start and <= Death)
            state = newState;
        if (newState == Start)
            myAnimator.Enabled = Require<Renderer>().Enabled = true;
        myAnimator.SetBool("start", state == Start);
        myAnimator.SetBool("idle", state == Idle);
        myAnimator.SetBool("death", state == Death);
        if (state == Start)
            RunAfter(StartSeconds, () => SetState(Idle));
        if (state == Death)
            RunAfter(DeathSeconds, EndSign);
    }

    public void Grow()
    {
        Require<Renderer>().Enabled = true;
        canGrow |= manualGrow;
    }

    public void EndSign()
    {
        if (Get<Animator>() is { } myAnimator)
            myAnimator.Enabled = false;
        Require<Renderer>().Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!canGrow)
            return;
        if (currentTime >= totalTime)
        {
            (canGrow, currentTime) = (false, 0);
            return;
        }
        currentTime += speed * Time.Delta;
        Entity.LocalScale = originalScale * growthCurve.Evaluate(currentTime);
    }
}
