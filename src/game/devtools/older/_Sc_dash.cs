/*
 * Turns the movement axes into one of eight directions each frame, and starts a dash when the dash
 * input comes with a direction. Begin fixes the dash's vector, raises the flags and starts three
 * separate timers: for invincibility, for End and for the cooldown. Until End, each OnStep
 * overwrites the body's velocity from the curve, while stopReceive makes _Sc_playerMovements
 * ignore the movement input.
 */
namespace Korvan.Game;

/// <summary>The older controller's dash in eight directions.</summary>
public sealed class _Sc_dash : Component
{
    private const int None = 8;
    private const float Half = 0.5f;
    private const float CurveRate = 2;

    public float dashSpeed = 0.4f;
    public float cdTime;
    public float dashTime;
    public float invulTime;
    public Curve dashSpeedCurve = Curve.Constant(1);

    // Where each direction leads; a longer vector makes a faster dash.
    public Vector2 up = Maths.Direction(90);
    public Vector2 upRight = Maths.Direction(45);
    public Vector2 right = Maths.Direction(0);
    public Vector2 downRight = Maths.Direction(-45);
    public Vector2 down = Maths.Direction(-90);
    public Vector2 downLeft = Maths.Direction(-135);
    public Vector2 left = Maths.Direction(180);
    public Vector2 upLeft = Maths.Direction(135);

    private Vector2 dashDirection;
    private float timeInDash;
    /// <summary>
    /// Stays true until cdTime has passed since the dash began, so the cooldown includes the dash
    /// itself.
    /// </summary>
    private bool inDash;

    /// <summary>0 is up, and each step an eighth of a turn clockwise; 8 is none.</summary>
    public int direction { get; private set; } = None;

    public bool dashing { get; private set; }

    private _Sc_playerAnimState? _sc_playerAnimState => Get<_Sc_playerAnimState>();

    private _Sc_playerMovements _sc_playerMovement => Require<_Sc_playerMovements>();

    /// <summary>Eases an entity along a line for the length of a dash.</summary>
    public IEnumerator<Wait> Move_Routine(Entity moved, Vector2 from, Vector2 to)
    {
        for (var elapsed = 0f; elapsed < dashTime; elapsed += Time.Delta)
        {
            moved.Position = Maths.Lerp(from, to, Maths.SmoothStep(Maths.SmoothStep(Maths.SmoothStep(elapsed))));
            yield return Wait.Frame;
        }
    }

    protected override void OnFrame()
    {
        var input = Require<_Sc_inputManager>();
        // The straight directions must come before the diagonals, whose tests are wider: (1, 0)
        // gives 2, though the test for 3 would take it too. An axis at exactly 0.5 matches no
        // case, and the last direction stays.
        direction = (input.moveH, input.moveV) switch
        {
            (0, 0) => None,
            (> Half, > -Half and < Half) => 2,
            (< -Half, > -Half and < Half) => 6,
            (> -Half and < Half, > Half) => 0,
            (> -Half and < Half, < -Half) => 4,
            (> Half, > Half) => 1,
            (< Half, > Half) => 7,
            (> Half, < Half) => 3,
            (< Half, < Half) => 5,
            _ => direction,
        };
        if (input.dashInput && !inDash && direction != None)
            Begin();
    }

    protected override void OnStep()
    {
        if (!dashing)
            return;
        // The curve is read at twice the elapsed time: a dashTime of 0.2 reads it from 0 to about
        // 0.4.
        timeInDash += CurveRate * Time.Delta;
        Require<Body>().Velocity = dashSpeedCurve.Evaluate(timeInDash) * dashSpeed * dashDirection;
    }

    private void Begin()
    {
        inDash = true;
        ReadOnlySpan<Vector2> directions = [up, upRight, right, downRight, down, downLeft, left, upLeft];
        // The array must follow the numbering of direction. None would be out of range, but
        // OnFrame does not call Begin with it.
        dashDirection = directions[direction];
        SetDashing(true);
        // Up (0) and down (4) are skipped; 1 to 3 lead right and pass 1, 5 to 7 lead left and pass
        // 0.
        if (direction % 4 != 0)
            _sc_playerAnimState?.changeFacingDash(direction < 4 ? 1 : 0);
        SetInvincible(true);
        RunAfter(invulTime, () => SetInvincible(false));
        RunAfter(dashTime, End);
        RunAfter(cdTime, () => inDash = false);
    }

    private void End()
    {
        SetDashing(false);
        timeInDash = 0;
        Require<Body>().Velocity = dashDirection = Vector2.Zero;
    }

    private void SetDashing(bool on)
    {
        _sc_playerMovement.stopReceive = dashing = on;
        _sc_playerAnimState?.changeDashBool(on, direction, canMove: false);
        _sc_playerAnimState?.showGun(!on);
    }

    private void SetInvincible(bool on)
    {
        foreach (var body in Entity.Children)
            body.Get<_Sc_CharaHealthOpti>()?.isInvincible = on;
    }
}
