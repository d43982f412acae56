namespace Korvan.Game;

/// <summary>A pooled damage number: it grows with the hit and goes back after a while.</summary>
public sealed class _Sc_textSize : Component
{
    public float pallier1 = 10;
    public float pallier2 = 20;
    public float pallier3 = 30;
    public float sizeBuffValue1 = 2;
    public float sizeBuffValue2 = 3;
    public float sizeBuffValue3 = 4;
    public float activeTime = 1;
    public _Sc_randomPosition _sc_randomPosition = null!;
    public Label textChild = null!;

    private Vector2 baseScale;

    private Action? hide;

    /// <summary>The point that threw it off.</summary>
    public Entity? Source { get; set; }

    /// <summary>The damage of one hit, and of all that it tells of.</summary>
    private (int Hit, int Total) damage;

    public void activate()
    {
        textChild.Entity.Active = true;
        _sc_randomPosition.setPosition();
        RunAfter(activeTime, hide ??= desactivate);
    }

    public void desactivate()
    {
        Entity.SetParent(null);
        textChild.Entity.Active = false;
        Entity.Active = false;
        Entity.LocalScale = baseScale;
    }

    public void Tell(int hit)
    {
        damage = (hit, hit);
        textChild.Text = $"{hit}";
    }

    /// <summary>Adds the figure of another number to its own, if that tells of the same kind of hit.</summary>
    public bool Absorb(_Sc_textSize other)
    {
        if (other.damage.Hit != damage.Hit || other.textChild.Color != textChild.Color)
            return false;
        damage.Total += other.damage.Total;
        textChild.Text = $"{damage.Total}";
        return true;
    }

    /// <summary>The tiers are tested in order, so only falling thresholds reach the later ones.</summary>
    public void changeSize(float damageValue, bool isCrit) =>
        Entity.LocalScale =
            baseScale
            * (
                isCrit ? sizeBuffValue3
                : damageValue >= pallier1 ? sizeBuffValue1
                : damageValue >= pallier2 ? sizeBuffValue2
                : damageValue >= pallier3 ? sizeBuffValue3
                : 1
            );

    protected override void OnCreated() => baseScale = Entity.LocalScale;
}
