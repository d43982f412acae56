namespace Korvan.Game;

// What others do to a shot in flight: the combo slice, the change into a homing shot, theft and wall proofing.
public sealed partial class _Sc_pistolBullet
{
    private const float HoldBeforeChange = 0.45f;
    private const float HoldAfterChange = 0.5f;
    private const float TransformationSlowdown = 1.33f;
    private const float TransformedHomingTime = 0.6f;
    private const float WallProofTime = 1;

    /// <summary>How long a combo-slice shot stays parked on its enemy. Only the template's value counts.</summary>
    public float komboSliceStartUp = 3;

    private Wait komboStartUpWFS;

    public void updateKomboSlicetarget(_Sc_CharaHealthOpti newEnm)
    {
        if (komboSliceTarget == null || komboSliceTarget.currentHealth < 0)
            komboSliceTarget = newEnm;
    }

    /// <summary>Stops the shot, changes its look and sends it after the player, <paramref name="newSpeed"/> seconds later.</summary>
    public void transformIntoHoming(float newSpeed)
    {
        hasBeenTransformed = true;
        Run(transformationCorou(newSpeed));
    }

    public void stealBullet()
    {
        if (bulletSteal)
            _Sc_enemyProjectileList.instance.stealProjectile(bulletStealChances, this);
    }

    /// <summary>Marks the shot as stolen, and shrinks it if it is large.</summary>
    public void CallShrink()
    {
        isBeingStolen = true;
        if (Entity.LocalScale.X <= 1)
            return;
        canShrink = true;
        trailGameObject?.Get<Emitter>()?.Stop();
    }

    /// <summary>Lets the shot pass walls for its first second.</summary>
    public void startWallProof() => Run(EnemyWallProofStartUp());

    private IEnumerator<Wait> komboSliceCorou()
    {
        // A standing blade takes a shot's speeds away, and this one has no lifetime to end it.
        float speed = originalSpeed;
        SetColliders(false);
        yield return komboStartUpWFS;
        if (IsPresent(komboSliceAimTarget))
        {
            komboSliceAimTarget.GetInParents<_Sc_CharaHealthOpti>()?.isbeingSliced = false;
            Entity.Face(komboSliceAimTarget.Position);
        }
        Entity.SetParent(null);
        bulletSpeed = originalSpeed = speed;
        SetColliders(true);
    }

    private IEnumerator<Wait> transformationCorou(float transforetakeSpeed)
    {
        float speed = bulletSpeed;
        bulletSpeed = 0;
        yield return Wait.Seconds(HoldBeforeChange);
        ShowPicture(enmyHomingSkeleton);
        yield return Wait.Seconds(HoldAfterChange);
        visual?.PunchScale(new(0.6f), 0.15f);
        AddTargets(Tags.Player);
        LockOn();
        yield return Wait.Seconds(transforetakeSpeed);
        bulletBounceNumber = 0;
        bulletSpeed = speed / TransformationSlowdown;
        storingManager?.setOffSound.PlayAt(Position);
        Run(homingTime());
    }

    private IEnumerator<Wait> homingTime()
    {
        yield return Wait.Seconds(TransformedHomingTime);
        StopSteering();
    }

    private IEnumerator<Wait> EnemyWallProofStartUp()
    {
        destroyOnWall = false;
        yield return Wait.Seconds(WallProofTime);
        destroyOnWall = true;
        // Off and on again, so that a wall which the shot is already in counts as a new contact.
        SetColliders(false);
        yield return Wait.Seconds(0.01f);
        SetColliders(true);
    }
}
