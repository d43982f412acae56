namespace Korvan.Game;

/// <summary>The bump sensor that tells a charging Zodavido that it has hit something.</summary>
public sealed class _Sc_collisionZodavido : Component
{
    public string? tag1;
    public string? tag2;
    public string? tag3;
    public bool stuck;

    protected override void OnTriggerEnter(Collider other)
    {
        string tag = other.Entity.Tag;
        stuck |= tag == tag1 || tag == tag2 || tag == tag3;
    }
}
