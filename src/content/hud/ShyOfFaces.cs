namespace Korvan.Content;

/// <summary>Leaves no more than a trace of a small part of the HUD while it lies on an enemy's head or on a turret.</summary>
public sealed class ShyOfFaces(UiGroup group) : UiComponent
{
    private const float FaintAlpha = 0.12f;
    private const float FadeSpeed = 16;

    /// <summary>It stays faint for as long as this, so that a head that bobs does not make it flicker.</summary>
    private const float ReturnSeconds = 0.25f;

    private float faintAt = float.NegativeInfinity;

    public static void AddTo(Entity part) => part.Add(new ShyOfFaces(part.Add(new UiGroup())));

    protected override void OnLateFrame()
    {
        if (Camera.Main is { } camera && CardInFight.IsOn && IsInTheWay(UiRect.Bounds.InWorld(camera)))
            faintAt = Time.RealNow;
        float wanted = Time.RealNow - faintAt < ReturnSeconds ? FaintAlpha : 1;
        group.Alpha = Maths.MoveTowards(group.Alpha, wanted, FadeSpeed * Time.RealDelta);
    }

    private static bool IsInTheWay(Rect box) => box.CoversHead() || KeptInSight.AnyIn(box, landmarks: false);
}
