/*
 * Casts a ray from spawnPoint and shows it first as a warning line, then as a beam. callSign
 * switches the warning, which OnFrame redraws while it is on. createLaser casts again and places a
 * beam if the ray hits. For a lasting beam, OnFrame keeps moving targetTransform to the hit point,
 * and the beam reads it as its end.
 */
namespace Korvan.Game;

/// <summary>An enemy's laser: a warning line, then a beam along the same ray, which may last and sweep towards the player.</summary>
public sealed class _Sc_enemyLaser : Component
{
    public Entity spawnPoint = null!;
    public LayerMask ldLayer = LayerMask.None;
    public float distance;
    public bool isBlueType;

    public LineRenderer signLine = null!;
    public LineLook redMat = LineLook.Plain;
    public LineLook violetMat = LineLook.Plain;

    /// <summary>The beam lasts for <see cref="duration"/> and follows the ray.</summary>
    public bool isLenghty;
    public float duration;

    /// <summary>The end of a lasting beam.</summary>
    public Entity targetTransform = null!;

    public bool hasATilt;
    public float delayBeforeTilt;

    /// <summary>Kept halfway along a lasting beam. A sibling of <see cref="playerIndicator"/>.</summary>
    public Entity? middlePoint;
    public Entity playerIndicator = null!;

    public bool canDot;

    private bool canSign;
    private bool canRun;
    private _Sc_LaserShapeEnemy? beam;

    public void setSignColo(bool goRed) => signLine.Look = goRed ? redMat : violetMat;

    public void callSign(bool activate)
    {
        canSign = activate;
        if (activate)
            return;
        // Collapses the line to a point and restores the red look, so the next warning does not
        // begin with this one's shape or colour.
        signLine.SetPoints(Vector2.Zero, Vector2.Zero);
        signLine.Enabled = false;
        setSignColo(goRed: true);
    }

    public void createLaser()
    {
        if (isLenghty)
        {
            canRun = true;
            // Puts targetTransform on the ray before the beam is given it, without waiting for the
            // next frame.
            FollowRay();
        }
        var hit = Cast();
        if (hit)
        {
            beam = Effects.Place<_Sc_LaserShapeEnemy>(
                isBlueType ? EffectTags.EnemyLaserBlue : EffectTags.EnemyLaser,
                spawnPoint.Position
            );
            beam?.manualStart(
                spawnPoint,
                hit.Point,
                Get<_Sc_CharaHealthOpti>(),
                canDot,
                isLenghty,
                duration,
                targetTransform
            );
        }
        if (hasATilt)
            Run(Sweep(clockWise: !PlayerIsToTheLeft()));
    }

    /// <summary>Puts out the warning and the beam, for an enemy that is stunned or dies in mid-attack.</summary>
    public void Cancel()
    {
        callSign(activate: false);
        // Beams are pooled, so this one may have ended and gone to another enemy. It is cancelled
        // only while it is active and still names this enemy as its source.
        if (beam != null && beam.Entity.Active && beam.enmSource == Get<_Sc_CharaHealthOpti>())
            beam.cancelLaser();
        beam = null;
    }

    protected override void OnFrame()
    {
        if (canSign)
            DrawSign();
        if (canRun)
            FollowRay();
    }

    private RayHit Cast() => Probe.Ahead(spawnPoint, distance, ldLayer);

    private void DrawSign()
    {
        signLine.Enabled = true;
        var hit = Cast();
        // On a miss or a hole the line keeps its former points.
        if (hit && !hit.HasTag(Tags.Hole))
            signLine.SetPoints(spawnPoint.Position, hit.Point);
    }

    private void FollowRay()
    {
        var hit = Cast();
        if (!hit)
            return;
        targetTransform.Position = hit.Point;
        if (middlePoint != null)
            middlePoint.Position = (spawnPoint.Position + hit.Point) / 2;
    }

    private bool PlayerIsToTheLeft()
    {
        // Without a middle point there is no side to compare, and the sweep goes clockwise.
        if (middlePoint == null)
            return false;
        playerIndicator.Position = Sc_Cerveau.instance.Position;
        // Siblings share a parent, so their local positions can be compared. With the middle at
        // (1, 0) and the player at (0, 1), the cross product is 1, which means left and a
        // counterclockwise sweep.
        return Maths.Cross(middlePoint.LocalPosition, playerIndicator.LocalPosition) > 0;
    }

    private IEnumerator<Wait> Sweep(bool clockWise)
    {
        yield return Wait.Seconds(delayBeforeTilt);
        Entity.GetInChildren<_Sc_RotateOverTime>()?.manualStart(clockWise);
    }
}
