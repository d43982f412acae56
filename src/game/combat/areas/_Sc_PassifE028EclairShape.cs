namespace Korvan.Game;

/// <summary>One bolt of lightning between two things, which follows both while it lasts.</summary>
public sealed class _Sc_PassifE028EclairShape : Component
{
    public float lifeTime = 0.5f;
    public LineRenderer _lineRend = null!;
    public LineRenderer _lineRend2 = null!;
    public _Sc_audioEvent? elcairSoundScriptable;

    private Entity? origin;
    private Entity? target;
    private Entity? hitEffect;
    private Entity? startEffect;

    public void manualStart(Entity originSent, Entity targetSent)
    {
        (origin, target) = (originSent, targetSent);
        hitEffect = Effects.Play(EffectTags.E028HitFx, target.Position);
        startEffect = Effects.Play(EffectTags.E028StartFx, origin.Position);
        elcairSoundScriptable.PlayAt(Position);
        _lineRend.Enabled = _lineRend2.Enabled = true;
        StopAll();
        RunAfter(lifeTime, End);
    }

    protected override void OnLateFrame()
    {
        if (origin == null || target == null)
            return;
        ReadOnlySpan<Vector2> points = [origin.Position, (origin.Position + target.Position) / 2, target.Position];
        _lineRend.SetPoints(points);
        _lineRend2.SetPoints(points);
        hitEffect?.Position = target.Position;
        startEffect?.Position = origin.Position;
    }

    private void End()
    {
        _lineRend.Enabled = _lineRend2.Enabled = false;
        origin = target = null;
        Entity.Active = false;
    }
}
