namespace Korvan.Content;

public static partial class Balance
{
    /// <summary>Ordinary enemies. In play, health is the figure here x the biome's factor x 0.8.</summary>
    public static class Enemies
    {
        public const float MinionHealth = 18;
        public const float LightHealth = 35;
        public const float RegularHealth = 60;
        public const float HeavyHealth = 120;
        public const float EliteHealth = 190;

        /// <summary>Keeps pace with an ordinary build: a kill takes about a second at first, and two at the end.</summary>
        public static readonly IReadOnlyList<float> HealthFactorByBiome = [1.15f, 1.4f, 2.5f, 3];

        // Only a charge outruns the pilot.
        public const float SlowSpeed = 8;
        public const float RegularSpeed = 13;
        public const float FastSpeed = 20;
        public const float ChargeSpeed = 50;

        public const float SlowShotSpeed = 20;
        public const float RegularShotSpeed = 30;
        public const float FastShotSpeed = 48;

        /// <summary>Degrees a second. A shot that does not home needs it too, to fall into a black hole.</summary>
        public const float ShotTurnRate = 110;

        /// <summary>Counts only against decoys, and against other enemies while charmed.</summary>
        public const float ShotDamage = 10;

        /// <summary>The least time for which an attack is shown before it can hurt.</summary>
        public const float WindUp = 0.45f;

        public const int PoisonStacks = 3;

        public static float ExperienceFor(float health) =>
            health switch
            {
                <= LightHealth => Experience.Light,
                < HeavyHealth * 0.75f => Experience.Regular,
                < EliteHealth => Experience.Heavy,
                _ => Experience.Elite,
            };
    }

    /// <summary>The health of bosses in their own biome: about a minute and a half of fight for the main ones.</summary>
    public static class Bosses
    {
        public static readonly IReadOnlyList<float> HealthByBiome = [9200, 13000, 21500, 26500];
        public const float MiniBossHealth = 6500;
        public const float IntiosHealth = 4800;
    }
}
