namespace Korvan.Game;

/// <summary>A room's summoner of rockets: pooled hit boxes that strike around it, while it follows their target.</summary>
public sealed class _Sc_PickRandomHitBoxPositions : Summoner
{
    public string RocketName = Effects.None;

    /// <summary>The volley's size when a request names none.</summary>
    public int maxRockets = 5;

    /// <summary>Jumps to the target at each request.</summary>
    public bool isHoming;
    public Body? rb;
    public float homingSpeed = 70;

    public readonly List<Entity> RocketsList = [];

    private bool homingActive;
    private Entity? target;

    private _Sc_CharaHealthOpti? attacker;
    private bool addedSound;

    public void manualStart(
        _Sc_CharaHealthOpti? chara,
        Entity? targetSent,
        int rocketNumer,
        float newDelayRockets,
        bool addSound
    )
    {
        if (!canSummon)
            return;
        RocketsList.Clear();
        (attacker, target, addedSound) = (chara, targetSent, addSound);
        StartVolley(rocketNumer == 0 ? maxRockets : rocketNumer, newDelayRockets);
        if (!isHoming)
            return;
        Position = Followed().Position;
        homingActive = true;
    }

    /// <summary>Allows a new volley at once, on top of one under way.</summary>
    public void setRocketCount() => (Placed, canSummon) = (0, true);

    public Entity? getRandomRocket() => RocketsList.Count > 0 ? Rng.Rules.Pick(RocketsList) : null;

    public void activateHoming() => homingActive = true;

    public void cancelRockets() => EndVolley();

    protected override void EndVolley()
    {
        activateHoming();
        base.EndVolley();
    }

    protected override bool PlaceOne(Vector2 spot)
    {
        if (!Effects.IsNamed(RocketName) || Effects.Place(RocketName, spot) is not { } newRocket)
            return false;
        newRocket.Get<_Sc_EnemyAttackHitBox>()?.manualStart(attacker, target, isLast: false);
        if (addedSound)
            newRocket.Get<_Sc_PlaySound>()?.ManualStart();
        RocketsList.Add(newRocket);
        return true;
    }

    protected override void OnFrame()
    {
        if (!homingActive || rb == null || Time.Delta <= 0)
            return;

        // Capped so that one frame never carries it past the target, which at 30 frames a second would diverge.
        var homingTrajectory = Followed().Position - Position;
        rb.Velocity = homingTrajectory * MathF.Min(homingSpeed, 1 / Time.Delta);
    }

    private Entity Followed() => target != null ? target : target = Sc_Cerveau.instance.Entity;
}
