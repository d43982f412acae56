namespace Korvan.Game;

// What a shooter may write for one shot, beside its stats. It all returns to the template's values when the shot ends,
// so that the pool's next user inherits nothing.
public sealed partial class _Sc_pistolBullet
{
    private Extras extras = new();
    private Extras authored;

    public ref bool destroyOnWall => ref extras.destroyOnWall;

    /// <summary>While false, enemies, doors and chests are ignored; it comes true after <see cref="invulTime"/>.</summary>
    public ref bool canCollide => ref extras.canCollide;
    public ref bool canMove => ref extras.canMove;

    /// <summary>Only a gun's shot lays a field.</summary>
    public ref bool sourceIsGun => ref extras.sourceIsGun;

    /// <summary>Half the distance between the shots of a field.</summary>
    public ref float fieldInterval => ref extras.fieldInterval;
    public ref Sc_basicAttack? originBasicAttk => ref extras.originBasicAttk;
    public ref Sc_Cerveau? _playerCerveau => ref extras._playerCerveau;

    /// <summary>Turns the damage dealt into Korvan energy.</summary>
    public ref _Sc_piloteHealth? _sc_piloteHealth => ref extras._sc_piloteHealth;

    /// <summary>Armour, bursts, arcs, theft and reverse areas leave this enemy shot alone.</summary>
    public ref bool safeFromPLayerEffects => ref extras.safeFromPLayerEffects;
    public ref bool hasCollisionDelay => ref extras.hasCollisionDelay;
    public ref float timeBeforeColliders => ref extras.timeBeforeColliders;

    /// <summary>Moves and bounces along <see cref="givenDirection"/> instead of turning.</summary>
    public ref bool doesntReverseFlip => ref extras.doesntReverseFlip;
    public ref Vector2 givenDirection => ref extras.givenDirection;
    public ref Vector2 givenDirectionRay => ref extras.givenDirectionRay;
    public ref bool hasAcceleration => ref extras.hasAcceleration;
    public ref bool hasGrowthAnimation => ref extras.hasGrowthAnimation;
    public ref bool A031 => ref extras.A031;
    public ref bool A042 => ref extras.A042;
    public ref bool isRailing => ref extras.isRailing;
    public ref bool fromKomboSlice => ref extras.fromKomboSlice;
    public ref Entity? komboSliceAimTarget => ref extras.komboSliceAimTarget;
    public ref bool isTrailBullet => ref extras.isTrailBullet;
    public ref bool cagedOnEnemy => ref extras.cagedOnEnemy;
    public ref _Sc_CharaHealthOpti? cagedEnemy => ref extras.cagedEnemy;
    public ref bool isFromMissileBarrage => ref extras.isFromMissileBarrage;
    public ref Vector2 missileBarrageTarget => ref extras.missileBarrageTarget;
    public ref bool isSnakeHoming => ref extras.isSnakeHoming;
    public ref bool utilizeSnakeMaster => ref extras.utilizeSnakeMaster;
    public ref _Sc_attkEnnemy? snakeMaster => ref extras.snakeMaster;
    public ref Entity? snakeHead => ref extras.snakeHead;
    public ref _Sc_StoredProjectiles? storingManager => ref extras.storingManager;
    public ref bool bulletCanCurse => ref extras.bulletCanCurse;
    public ref float bulletCurseRatio => ref extras.bulletCurseRatio;
    public ref float bulletCurseTime => ref extras.bulletCurseTime;
    public ref bool bulletCurseCanAfflict => ref extras.bulletCurseCanAfflict;

    /// <summary>The optional settings of a shot, reset as one.</summary>
    private struct Extras()
    {
        public bool destroyOnWall = true;
        public bool canCollide = true;
        public bool canMove = true;
        public bool sourceIsGun;
        public float fieldInterval = 10;
        public Sc_basicAttack? originBasicAttk;
        public Sc_Cerveau? _playerCerveau;
        public _Sc_piloteHealth? _sc_piloteHealth;
        public bool safeFromPLayerEffects;
        public bool hasCollisionDelay;
        public float timeBeforeColliders;
        public bool doesntReverseFlip;
        public Vector2 givenDirection;
        public Vector2 givenDirectionRay;
        public bool hasAcceleration;
        public bool hasGrowthAnimation;
        public bool A031;
        public bool A042;
        public bool isRailing;
        public bool fromKomboSlice;
        public Entity? komboSliceAimTarget;
        public bool isTrailBullet;
        public bool cagedOnEnemy;
        public _Sc_CharaHealthOpti? cagedEnemy;
        public bool isFromMissileBarrage;
        public Vector2 missileBarrageTarget;
        public bool isSnakeHoming;
        public bool utilizeSnakeMaster;
        public _Sc_attkEnnemy? snakeMaster;
        public Entity? snakeHead;
        public _Sc_StoredProjectiles? storingManager;
        public bool bulletCanCurse;
        public float bulletCurseRatio;
        public float bulletCurseTime;
        public bool bulletCurseCanAfflict;
    }
}
