namespace Korvan.Game;

// The body faces where the gun points.
public sealed partial class _Sc_EnemyState
{
    private const int UpRight = 0;
    private const int DownRight = 1;
    private const int DownLeft = 2;
    private const int UpLeft = 3;

    /// <summary>The aiming object, which tasks turn.</summary>
    public Entity gun = null!;
    public bool canFace = true;

    /// <summary>The muzzle moves between the two sockets with the facing.</summary>
    public bool changeCanonPosition;
    public Entity? canon;
    public Entity? socketleft;
    public Entity? socketRight;
    public _Sc_SetArsenalPosition? _arsenalPosition;
    public Entity? debugSprite;

    private float gunrot;
    private int facingDirection;
    private int animFacingDirectionV;
    private int animFacingDirectionH;

    /// <summary>The skeleton's scale when it faces right.</summary>
    private Vector2 baseScale;
    private Vector2 baseScaleDebug;

    public void changeFacingObject()
    {
        if (canFace && !dying)
            Face(right: facingDirection is UpRight or DownRight);
    }

    public void resetFacing()
    {
        gun.Angle = gunrot = 0;
        TurnTo(UpRight);
    }

    /// <summary>Turns the gun and the body to the right, and leaves the recorded facing alone.</summary>
    public void setDefaultFacing()
    {
        gun.Angle = 0;
        Face(right: true);
    }

    private void SetUpFacing()
    {
        baseScale = skeletonChild.LocalScale;
        if (debugSprite != null)
            baseScaleDebug = debugSprite.LocalScale;
        if (!changeCanonPosition)
            return;
        canon ??= Entity[EnemyLayout.Muzzle];
        socketleft ??= Entity[EnemyLayout.LeftSocket];
        socketRight ??= Entity[EnemyLayout.RightSocket];
    }

    private void FollowGun()
    {
        gunrot = gun.Angle;
        if (gunrot > 0)
            TurnTo(
                gunrot switch
                {
                    <= 90 => UpRight,
                    <= 180 => UpLeft,
                    <= 270 => DownLeft,
                    _ => DownRight,
                }
            );
    }

    private void TurnTo(int quadrant)
    {
        if (quadrant == facingDirection)
            return;
        facingDirection = quadrant;
        animFacingDirectionV = quadrant is DownLeft or DownRight ? 1 : 0;
        animFacingDirectionH = quadrant is UpRight or DownRight ? 1 : -1;
        changeFacingObject();
        setAnimatorParameters();
    }

    private void Face(bool right)
    {
        var mirror = new Vector2(right ? 1 : -1, 1);
        skeletonChild.LocalScale = baseScale * mirror;
        if (!changeCanonPosition)
            return;
        canon!.Position = (right ? socketRight : socketleft)!.Position;
        if (_arsenalPosition != null)
            _arsenalPosition.SetCanonsPosition(right);
        if (debugSprite != null)
            debugSprite.LocalScale = baseScaleDebug * mirror;
    }
}
