namespace Korvan.Game;

/// <summary>A dome that stops shots until its time or its hit points run out. Enemies raise them too.</summary>
public sealed class _Sc_shield : Growing
{
    public bool canBeDestroyed = true;
    public Vector2 originalSize;

    public int lifetime = 5;
    public bool destroyPlayerProj;
    public float lifePoints = 100;
    public float currentHp;
    public bool isDestroyed;

    private Entity Shell => Entity[0];

    private _Sc_droneShieldAnimations _sc_droneShieldAnimation => Entity[1].Require<_Sc_droneShieldAnimations>();

    private Entity droneVisuParent => Entity[2];

    private _Sc_droneShieldGlyphAnimations _sc_droneGlyphShieldAnimation =>
        droneVisuParent.Require<_Sc_droneShieldGlyphAnimations>();

    public void manualStart(bool isEnemy)
    {
        StopAll();
        isDestroyed = canGrow = canShrink = droneVisuParent.Active = false;
        currentGrowTime = 0;
        currentHp = lifePoints;
        Shell.LocalScale = Vector2.Zero;
        Shell[0].Tag = isEnemy ? Tags.ShieldEnemy : Tags.Shield;
        _sc_droneShieldAnimation.startAnim();
        RunAfter(0.5f, setCanGrow);
        RunAfter(0.75f, startGlyph);
        Run(Close());
    }

    public void damageShield(int damage)
    {
        if (!canBeDestroyed)
            return;
        currentHp -= damage;
        if (currentHp <= 0)
            End();
    }

    public void setCanGrow() => canGrow = true;

    public void startGlyph()
    {
        droneVisuParent.Active = true;
        _sc_droneGlyphShieldAnimation.startAnim();
    }

    protected override void Resize(float factor) => Shell.LocalScale = factor * originalSize;

    private IEnumerator<Wait> Close()
    {
        yield return Wait.Seconds(lifetime);
        _sc_droneGlyphShieldAnimation.deathAnim();
        _sc_droneShieldAnimation.deathAnim();
        yield return Wait.Seconds(1);
        canShrink = true;
        yield return Wait.Seconds(0.5f);
        End();
    }

    private void End()
    {
        isDestroyed = true;
        Entity.Active = false;
    }
}
