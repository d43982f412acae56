namespace Korvan.Content;

public static partial class Balance
{
    /// <summary>The pace of a gun. <paramref name="Damage"/> is that of each of its <paramref name="Shots"/>.</summary>
    public readonly record struct Gun(float Damage, float Cooldown, float Speed, float Range, int Shots = 1)
    {
        public float Lifetime => Range / Speed;
    }

    /// <summary>The common gun of each kind, around which single weapons vary, and the heroes' own attacks.</summary>
    public static class Weapons
    {
        public static readonly Gun Starter = new(Damage: 7, Cooldown: 0.3f, Speed: 70, Range: 55);
        public static readonly Gun Pistol = new(Damage: 9, Cooldown: 0.32f, Speed: 75, Range: 58);
        public static readonly Gun Rifle = new(Damage: 6, Cooldown: 0.2f, Speed: 85, Range: 62);
        public static readonly Gun Shotgun = new(Damage: 6, Cooldown: 0.8f, Speed: 70, Range: 30, Shots: 5);
        public static readonly Gun Sniper = new(Damage: 30, Cooldown: 1.05f, Speed: 150, Range: 110);

        public static readonly Gun PilotSecondary = new(Damage: 12, Cooldown: 4, Speed: 65, Range: 45, Shots: 3);
        public static readonly Gun KorvanPrimary = new(Damage: 20, Cooldown: 0.25f, Speed: 85, Range: 65);
        public static readonly Gun KorvanSecondary = new(Damage: 30, Cooldown: 3, Speed: 60, Range: 55, Shots: 5);

        public static readonly IReadOnlyList<float> DamageFactorByRarity = [1, 1.3f, 1.7f];
        public static readonly IReadOnlyList<int> SlotsByRarity = [2, 3, 4];

        public const float CritChance = 8;
        public const float CritBonus = 100;

        /// <summary>What one attack passive adds, as a share of the weapon's damage.</summary>
        public const float DamagePerAttackPassive = 0.08f;

        // Every weapon needs these, since chips raise them by a percentage.
        public const float ExplosionDamage = 12;
        public const float BurstDelay = 0.08f;

        public const float PoisonDamage = 2;
        public const float PoisonTicks = 6;
        public const float StunTime = 1;
    }

    /// <summary>What one use of a tactical ability deals to one enemy, over its whole length.</summary>
    public static class Abilities
    {
        public static readonly IReadOnlyList<float> DamageByRarity = [90, 200, 340];
    }
}
