namespace Korvan.Game;

/// <summary>Eases the cannon a little towards its target.</summary>
public sealed class BDT_enemyGunFollowPlayer : AiAction
{
    public Shared<Entity?> target = new();
    public Shared<float> trackSpeed = 0;
    public Shared<bool> canFollow = false;

    /// <summary>Tracks <see cref="target2"/> while it may not follow the first.</summary>
    public bool straightShoot;
    public Shared<Entity?> target2 = new();
    public Shared<float> trackSpeed2 = 0;

    /// <summary>By default the child numbered <see cref="canonToPick"/>.</summary>
    public Entity? canon;
    public int canonToPick;
    public bool isSoldier;

    protected override void Act()
    {
        if (target.Value == null)
            return;
        if (canFollow.Value && EnemyState is not { stun: true })
            Aim(target.Value, trackSpeed.Value);
        else if (!canFollow.Value && straightShoot && target2.Value != null)
            Aim(target2.Value, trackSpeed2.Value);
    }

    private void Aim(Entity aimed, float speed)
    {
        canon = isSoldier ? Owner[EnemyLayout.SoldierCannon] : canon ?? Owner[canonToPick];
        canon.Angle = Maths.LerpAngle(
            canon.Angle,
            (aimed.Position - canon.Position).Angle(),
            Maths.Clamp01(speed * Time.Delta)
        );
    }
}
