namespace Korvan.Game;

/// <summary>Spins an effect: in the plane (mode 0), or like a coin about its upright (1) or level (2) axis.</summary>
public sealed class _Sc_RotateParticles : Component
{
    public float speed;
    public bool canSpin = true;
    public int mode;

    private Vector2 scale;
    private float turned;

    public void callSpin(bool spin, float delay) => RunAfter(delay, () => canSpin = spin);

    protected override void OnCreated() => scale = Entity.LocalScale;

    protected override void OnFrame()
    {
        if (!canSpin)
            return;
        if (mode == 0)
        {
            Entity.LocalAngle += speed * Time.Delta;
            return;
        }
        turned += speed * Time.Delta;
        float squash = Maths.Direction(turned).X;
        Entity.LocalScale = scale * (mode == 1 ? new Vector2(squash, 1) : new Vector2(1, squash));
    }
}
