/*
 * Stretches an enemy beam's lines and edge collider between an origin and an end point, then puts
 * them out after a time. manualStart stores the origin, source and kind before it draws, because
 * Stretch reads them. A lasting beam is stretched again on each frame, while a short one keeps the
 * shape it got at the start.
 */
namespace Korvan.Game;

/// <summary>A pooled enemy beam. Child 0 marks its end, children 1 to 3 are its poison lines and 4 to 6 its plain ones.</summary>
public sealed class _Sc_LaserShapeEnemy : PlayerHazard
{
    private const int LinesInASet = 3;
    private const int FirstPoisonLine = 1;
    private const int FirstPlainLine = 4;

    /// <summary>The life of a beam that does not last.</summary>
    public float laserLifeTime;
    public float delayHit;

    private Entity origin = null!;
    private Entity? targetLasting;

    private Entity Target => Entity[0];

    public void manualStart(
        Entity originSent,
        Vector2 targetSent,
        _Sc_CharaHealthOpti? source,
        bool canDotSent,
        bool isLenghty,
        float duration,
        Entity? targetTransformSent
    )
    {
        (origin, enmSource, canDot) = (originSent, source, canDotSent);
        // Null for a short beam, which makes OnFrame leave it alone even if its origin moves.
        targetLasting = isLenghty ? targetTransformSent : null;
        ShowLines(poison: canDot, plain: !canDot);
        Stretch(targetSent);
        Require<EdgeCollider>().Enabled = true;
        RunAfter(isLenghty ? duration : laserLifeTime, cancelLaser);
        // PlayImpact reads the end's position when it runs, so a lasting beam's effect shows where
        // the end has moved to by then.
        RunAfter(delayHit, PlayImpact);
    }

    public void cancelLaser()
    {
        targetLasting = null;
        ShowLines(poison: false, plain: false);
        Require<EdgeCollider>().Enabled = false;
        Entity.Active = false;
    }

    protected override void OnFrame()
    {
        if (targetLasting != null)
            Stretch(targetLasting.Position);
    }

    private LineRenderer Line(int child) => Entity[child].Require<LineRenderer>();

    private void ShowLines(bool poison, bool plain)
    {
        for (int i = 0; i < LinesInASet; i++)
            (Line(FirstPoisonLine + i).Enabled, Line(FirstPlainLine + i).Enabled) = (poison, plain);
    }

    private void Stretch(Vector2 end)
    {
        Target.Position = end;
        // Only the visible set is stretched: children 1 to 3 with canDot, otherwise 4 to 6.
        for (int i = 0; i < LinesInASet; i++)
            Line((canDot ? FirstPoisonLine : FirstPlainLine) + i).SetPoints(origin.Position, end);
        Require<EdgeCollider>().SetWorldPoints(origin.Position, end);
    }

    private void PlayImpact() =>
        Effects.Play(canDot ? EffectTags.CorruptedLaserHit : EffectTags.EnemyLaserHit, Target.Position);
}
