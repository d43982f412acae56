namespace Korvan.Game;

/// <summary>A prototype character: one operation for each command, none of which does anything yet.</summary>
public abstract class Char_BaseClass : Component
{
    public virtual void Move(Vector2 direction) { }

    public virtual void Aim(Vector2 direction) { }

    public virtual void Attack() { }

    public virtual void AltAtttack() { }

    public virtual void Dash() { }

    public virtual void Switch() { }

    public virtual void Use() { }

    public virtual void Hold() { }
}
