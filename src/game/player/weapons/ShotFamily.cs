namespace Korvan.Game;

/// <summary>The four pools of one way of flying, among which poison and spin choose.</summary>
public sealed record ShotFamily(string Plain, string Spinning, string Poison, string SpinningPoison)
{
    public static readonly ShotFamily Basic = new(
        PoolTags.BasicBulletsPooler,
        PoolTags.SpinningBullets,
        PoolTags.BasicBulletsPoolerPoison,
        PoolTags.SpinningBulletsPoison
    );

    public static readonly ShotFamily Bouncing = new(
        PoolTags.BounceBulletsPooler,
        PoolTags.SpinningBouncingBullets,
        PoolTags.BounceBulletsPoolerPoison,
        PoolTags.SpinningBouncingBulletsPoison
    );

    public static readonly ShotFamily Homing = new(
        PoolTags.HomingBulletsPooler,
        PoolTags.SpinningHomingBullets,
        PoolTags.HomingBulletsPoolerPoison,
        PoolTags.SpinningHomingBulletsPoison
    );

    public string Pool(bool poisons, bool spins) =>
        (poisons, spins) switch
        {
            (false, false) => Plain,
            (false, true) => Spinning,
            (true, false) => Poison,
            (true, true) => SpinningPoison,
        };
}
