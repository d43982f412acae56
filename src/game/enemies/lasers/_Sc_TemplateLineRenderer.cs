/*
 * Draws two lines over the same span and keeps them, and the effects at their ends, on two objects
 * that may move. Link takes an instance from Effects and starts it. manualStart then sets the
 * ends, OnFrame follows them, and End puts the beam out after lifeTime.
 */
namespace Korvan.Game;

/// <summary>A brief, harmless beam between two moving objects, with an effect at each end.</summary>
public sealed class _Sc_TemplateLineRenderer : Component
{
    public float lifeTime = 0.5f;
    public LineRenderer _lineRend = null!;
    public LineRenderer _lineRend2 = null!;
    public string startFx = Effects.None;
    public string endFx = Effects.None;

    private Entity? origin;
    private Entity? target;
    private Entity? startEffect;
    private Entity? endEffect;

    /// <summary>Shows a drone's beam.</summary>
    public static void Link(Entity from, Entity to) =>
        Effects.Place<_Sc_TemplateLineRenderer>(EffectTags.DroneLineRender, from.Position)?.manualStart(from, to);

    public void manualStart(Entity originSent, Entity targetSent)
    {
        (origin, target) = (originSent, targetSent);
        // Stays null when no effect is named, and OnFrame then moves just the lines at this end.
        endEffect = Effects.IsNamed(endFx) ? Effects.Play(endFx, target.Position) : null;
        startEffect = Effects.IsNamed(startFx) ? Effects.Play(startFx, origin.Position) : null;
        _lineRend.Enabled = _lineRend2.Enabled = true;
        // Sets the points at once, so the lines just enabled do not wait for the next frame with
        // old ones.
        OnFrame();
        RunAfter(lifeTime, End);
    }

    protected override void OnFrame()
    {
        if (origin == null || target == null)
            return;
        _lineRend.SetPoints(origin.Position, target.Position);
        _lineRend2.SetPoints(origin.Position, target.Position);
        if (startEffect != null)
            startEffect.Position = origin.Position;
        if (endEffect != null)
            endEffect.Position = target.Position;
    }

    private void End()
    {
        // Without its ends, OnFrame returns early until the next manualStart.
        origin = target = null;
        _lineRend.Enabled = _lineRend2.Enabled = Entity.Active = false;
    }
}
