namespace Korvan.Game;

/// <summary>What can be seen of one body: its rig and its gun's, with their animators.</summary>
public sealed class HeroFigure(Entity body)
{
    public Entity Body { get; } = body;

    public Rig Rig { get; } = body[BodyLayout.Skeleton].Require<Rig>();

    public Rig GunRig { get; } = body[BodyLayout.GunSkeleton].Require<Rig>();

    public Animator Animator { get; } = body[BodyLayout.Skeleton].Require<Animator>();

    public Animator GunAnimator { get; } = body[BodyLayout.GunSkeleton].Require<Animator>();

    /// <summary>The rig's scale when it faces right.</summary>
    public Vector2 Scale { get; set; } = Vector2.Abs(body[BodyLayout.Skeleton].LocalScale);

    public Vector2 GunScale { get; } = Vector2.Abs(body[BodyLayout.GunSkeleton].LocalScale);

    public void Face(bool right) => Rig.Entity.LocalScale = right ? Scale : Scale with { X = -Scale.X };

    /// <summary>A gun that points left is turned over, so that its grip stays below.</summary>
    public void FlipGun(bool flipped) =>
        GunRig.Entity.LocalScale = flipped ? GunScale with { Y = -GunScale.Y } : GunScale;

    public void Show(bool shown) => Rig.Renderer.Enabled = GunRig.Renderer.Enabled = shown;

    public void Wear(string skin)
    {
        SetSkeletonSkin(Rig, skin);
        SetSkeletonSkin(GunRig, skin);
    }

    private static void SetSkeletonSkin(Rig rig, string skin)
    {
        if (rig.IsValid)
            rig.SetSkin(rig.HasSkin(skin) ? skin : RigSkin.Default);
    }
}
