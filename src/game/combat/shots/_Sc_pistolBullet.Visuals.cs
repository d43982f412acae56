namespace Korvan.Game;

// The ordinary look is whatever sits on the visual child. A special kind hides that and brings a look of its own.
public sealed partial class _Sc_pistolBullet
{
    public bool hasSpecialVisual;

    /// <summary>The hull turns as the shot flies, and its children come from the spinning pools.</summary>
    public bool spinning;
    public float spinSpeed = 500;

    /// <summary>The visual stays upright whichever way the shot flies.</summary>
    public bool isPalet;
    public Entity? trailGameObject;
    public Entity? secondaryVisual;

    /// <summary>The picture of a held shot once it has been turned into a homing one.</summary>
    public Sprite? enmyHomingSkeleton;

    private Entity? visual;
    private Entity? bulletArmour;
    private Renderer? bulletMesh;
    private Renderer? secondaryVisualMesh;
    private Animator? bulletAnimator;
    private Animator? secondaryVisualAnim;
    private Rig? skeletonAnimationScript;
    private Rig? secondaryVisualSkel;
    private Sprite? savedSkeleton;
    private Action? settle;

    private bool UsesAnimator => bulletAnimator != null && !hasSpecialVisual && !spinning;

    public void setVisual()
    {
        hasSpecialVisual |= IsSpecialKind;
        if (isEnmShuriken)
            Entity.Find(ShotLayout.ShurikenVisual).SetActive(true);
        ShowMesh(!hasSpecialVisual || isVorace);
        DisableSkeletons(hasSpecialVisual || (PlayerXP.Exists && PlayerXP.instance.DisableSkeletons));
        skeletonAnimationScript?.TimeScale = spinning ? 0 : 1;
        secondaryVisualSkel?.TimeScale = spinning ? 0 : 1;
        bulletArmour.SetActive(armoured);
        if (spinning)
            Hull.LocalAngle = 0;
        KeepUpright();
        if (fromKomboSlice)
            PunchForSlice();
        if (!UsesAnimator)
            return;
        ShowSettled(false);
        bulletAnimator!.SetBool("explosion", bulletExplode);
        CallLater(IdleLookDelay, settle ??= setIdleAnim);
    }

    public void setIdleAnim() => ShowSettled(true);

    /// <summary>Freezes the ordinary look's animation, or lets it run.</summary>
    public void DisableSkeletons(bool state)
    {
        skeletonAnimationScript.SetEnabled(!state);
        bulletAnimator.SetEnabled(!state);
        secondaryVisualSkel.SetEnabled(!state);
        secondaryVisualAnim.SetEnabled(!state);
    }

    /// <summary>Draws the shot among the actors (0) or over them (1).</summary>
    public void setLayer(int layer)
    {
        if (layer is 0 or 1)
            bulletMesh?.SortingLayer = layer == 1 ? SortingLayer.FX : SortingLayer.Midground;
    }

    private void FindVisuals()
    {
        visual = Entity.Find(ShotLayout.Visual);
        bulletArmour = Entity.Find(ShotLayout.Armour);
        bulletMesh = visual?.Get<Renderer>();
        bulletAnimator = visual?.Get<Animator>();
        skeletonAnimationScript = visual?.Get<Rig>();
        savedSkeleton = (bulletMesh as SpriteRenderer)?.Sprite;
        if (spinning)
            secondaryVisual ??= Entity.Find(ShotLayout.SecondaryVisual);
        secondaryVisualMesh = secondaryVisual?.Get<Renderer>();
        secondaryVisualSkel = secondaryVisual?.Get<Rig>();
        secondaryVisualAnim = secondaryVisual?.Get<Animator>();
    }

    private void ShowMesh(bool shown)
    {
        bulletMesh.SetEnabled(shown);
        secondaryVisualMesh.SetEnabled(shown);
    }

    private void ShowSettled(bool settled)
    {
        if (!UsesAnimator)
            return;
        foreach (var animator in (ReadOnlySpan<Animator?>)[bulletAnimator, secondaryVisualAnim])
        {
            animator?.SetBool("idle", settled);
            animator?.SetBool("start", !settled);
        }
    }

    private void ShowPicture(Sprite? picture)
    {
        if (picture is not null && bulletMesh is SpriteRenderer renderer)
            renderer.Sprite = picture;
    }

    private void KeepUpright()
    {
        if (isPalet)
            visual?.Angle = 0;
    }

    private void PunchForSlice()
    {
        visual?.PunchScale(visual.LocalScale * SlicePunch, 0.2f);
        if (spin && Entity.Find(ShotLayout.BossHelper) is { } rim)
            rim.PunchScale(rim.LocalScale * SlicePunch, 0.2f);
    }

    private void PlayTrail()
    {
        trailGameObject?.Get<Emitter>()?.Play();
        trailGameObject?.Get<Trail>()?.Clear();
    }
}
