namespace Korvan.Game;

/// <summary>The motion of something that is dropped on the floor with a push in a random direction.</summary>
public abstract class LooseMotion : Component
{
    public float minForce = 7;
    public float maxForce = 20;
    public float minValueX = 1;
    public float maxValueX = 1;
    public float minValueY = 1;
    public float maxValueY = 1;

    protected Body? rb;
    protected Vector2 baseScale;

    protected override void OnCreated() => (rb, baseScale) = (Get<Body>(), Entity.LocalScale);

    protected void Push(float strength = 1)
    {
        var randomDir = new Vector2(Rng.Rules.Range(minValueX, maxValueX), Rng.Rules.Range(minValueY, maxValueY));
        if (rb != null)
            rb.AddImpulse(randomDir * Rng.Rules.Range(minForce * strength, maxForce * strength));
    }

    /// <summary>Pulls towards the player for one step, as a spring of that stiffness would.</summary>
    protected void PullToPlayer(float stiffness)
    {
        if (rb != null && Sc_Cerveau.Exists)
            rb.AddForce(stiffness * (Sc_Cerveau.instance.Position - Position));
    }
}
