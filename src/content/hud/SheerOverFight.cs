namespace Korvan.Content;

/// <summary>Fades a widget of the HUD while the hero, an enemy or an enemy's shot is behind it in a fight.</summary>
public sealed class SheerOverFight(UiGroup group) : UiComponent
{
    private const float SheerAlpha = 0.4f;
    private const float FadeSpeed = 8;

    /// <summary>Slow, so that a stream of shots does not make it flicker.</summary>
    private const float ReturnSpeed = 1.5f;

    private static readonly LayerMask Fighters = Masks.Enemies | Masks.Player | LayerMask.Of(Layers.EnemyProj);

    protected override void OnLateFrame() =>
        group.Alpha = CoversFight()
            ? Maths.MoveTowards(group.Alpha, SheerAlpha, FadeSpeed * Time.RealDelta)
            : Maths.MoveTowards(group.Alpha, 1, ReturnSpeed * Time.RealDelta);

    private bool CoversFight()
    {
        if (!CardInFight.IsOn || Camera.Main is not { } camera)
            return false;
        var box = UiRect.Bounds;
        return CardInFight.Covers(
            Rect.Between(camera.ScreenToWorld(box.Min), camera.ScreenToWorld(box.Max)),
            Fighters,
            margin: 0
        );
    }
}
