namespace Korvan.Game;

public sealed partial class _Sc_playerAnimState
{
    private const int UpRight = 0;
    private const int DownRight = 1;
    private const int DownLeft = 2;
    private const int UpLeft = 3;

    private static readonly Vector2 StartGripRight = new(2.82f, 0.09f);
    private static readonly Vector2 StartGripLeft = new(1.95f, -0.77f);

    /// <summary>Put the gun behind a body that faces up.</summary>
    public bool changeGunSortingOrder = true;

    /// <summary>The quarter that the body faces, clockwise from up-right.</summary>
    public int facingDirection;

    /// <summary>The speedrun lift holds the facing.</summary>
    public bool inAscenseur;

    /// <summary>0 is up and 1 down.</summary>
    private int animFacingDirectionV = 1;

    /// <summary>1 is right and -1 left.</summary>
    private int animFacingDirectionH = 1;

    /// <summary>The gun's sector, clockwise from up-right.</summary>
    private int facingDirectionArme;
    private float lastGunRot;

    private bool PoseIsFixed => dash || death || enterKorvan;

    private bool FacesRight => facingDirection is UpRight or DownRight;

    private bool FacesUp => facingDirection is UpRight or UpLeft;

    public void startGameFacing(float gunRotation = 0)
    {
        GetRefs();
        pilot.GunRig.Entity.LocalPosition = Figure.Rig.Entity.LocalScale.X > 0 ? StartGripRight : StartGripLeft;
        animFacingDirectionV = animFacingDirectionH = 1;
    }

    public void changeFacingDirection(float gunRotation)
    {
        lastGunRot = gunRotation;
        if (PoseIsFixed || inAscenseur)
            return;
        var facing = gunRotation switch
        {
            > 270 => DownRight,
            > 180 => DownLeft,
            > 90 => UpLeft,
            > 0 => UpRight,

            // A stick held dead right must still turn a body that faces left.
            _ => FacesRight ? facingDirection : DownRight,
        };
        if (facing != facingDirection)
        {
            facingDirection = facing;
            animFacingDirectionV = FacesUp ? 0 : 1;
            animFacingDirectionH = FacesRight ? 1 : -1;
        }
        changeFacingObject();
        changeGunPos();
        setAnimatorParameters();
    }

    public void changeFacingDirectionArme(float gunRotation)
    {
        if (PoseIsFixed)
            return;
        facingDirectionArme = gunRotation switch
        {
            > 330 or < 30 => 1,
            > 300 => 2,
            > 270 => 3,
            > 210 => 4,
            > 150 => 5,
            > 120 => 6,
            > 60 => 7,
            > 30 => 0,
            _ => facingDirectionArme,
        };
        changeFacingObjectGun();
        setAnimatorParameters();
    }

    /// <param name="facing">1 is right and 0 left.</param>
    public void changeFacingDash(int facing)
    {
        if (!enterKorvan)
            Figure.Face(right: facing == 1);
    }

    /// <summary>Sizes the pilot. Its rig is drawn facing right, so the sign is dropped.</summary>
    public void setChar1Scale(Vector2 newSize) => pilot.Scale = Vector2.Abs(newSize);

    /// <summary>Puts the guns back into their owners' hands.</summary>
    public void SetGunPos(int charVisible) => changeGunPos();

    internal void FaceLastAim()
    {
        changeFacingDirection(lastGunRot);
        changeFacingDirectionArme(lastGunRot);
    }

    private void changeFacingObject()
    {
        if (!PoseIsFixed && !(_Sc_roundManager.Exists && _Sc_roundManager.instance.spawning))
            Figure.Face(FacesRight);
    }

    private void changeFacingObjectGun()
    {
        var pointsLeft = facingDirectionArme is 4 or 5 or 6;
        pilot.FlipGun(pointsLeft);
        korvan.FlipGun(pointsLeft);
    }

    private void changeGunPos()
    {
        var anchor = facingDirection switch
        {
            UpRight => BodyLayout.GunAnchorUpRight,
            DownRight => BodyLayout.GunAnchorDownRight,
            DownLeft => BodyLayout.GunAnchorDownLeft,
            _ => BodyLayout.GunAnchorUpLeft,
        };
        PlaceGun(pilot, anchor);
        PlaceGun(korvan, anchor);
    }

    private void PlaceGun(HeroFigure figure, ChildPath anchor)
    {
        figure.GunRig.Entity.LocalPosition = figure.Body[anchor].LocalPosition;
        if (changeGunSortingOrder)
            figure.GunRig.Renderer.SortingOrder = FacesUp ? -1 : 1;
    }
}
