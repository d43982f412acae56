namespace Korvan.Game;

/// <summary>One bolt of lightning between two things, which follows both while it lasts.</summary>
public sealed class _Sc_PassifE028EclairShape : Component
{
    public float lifeTime = 0.5f;
    public LineRenderer _lineRend = null!;
    public LineRenderer _lineRend2 = null!;
    public _Sc_audioEvent? elcairSoundAsset;

    private Entity? origin;
    private Entity? target;

    // The effects that ride on the target and on the origin.
    private Entity? pooledFx;
    private Entity? pooledFx2;

    public void manualStart(Entity originSent, Entity targetSent)
    {
        (origin, target) = (originSent, targetSent);
        pooledFx = Effects.Play(EffectTags.E028HitFx, target.Position);
        pooledFx2 = Effects.Play(EffectTags.E028StartFx, origin.Position);
        elcairSoundAsset.PlayAt(Position);

        StopAll();
        Run(lifeCoroutine());
    }

    protected override void OnLateFrame()
    {
        if (origin == null || target == null)
            return;
        ReadOnlySpan<Vector2> points = [origin.Position, (origin.Position + target.Position) / 2, target.Position];
        _lineRend.SetPoints(points);
        _lineRend2.SetPoints(points);
        pooledFx?.Position = target.Position;
        pooledFx2?.Position = origin.Position;
    }

    private IEnumerator<Wait> lifeCoroutine()
    {
        _lineRend.Enabled = _lineRend2.Enabled = true;
        yield return Wait.Seconds(lifeTime);
        _lineRend.Enabled = _lineRend2.Enabled = false;
        origin = target = null;
        Entity.Active = false;
    }
}
