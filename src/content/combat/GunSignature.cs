namespace Korvan.Content;

/// <summary>Gives the darts of the gun that it is on a tail of their own, which is drawn in its own colours.</summary>
public sealed class GunSignature(Sprite tail) : Component
{
    public Sprite Tail => tail;
}
