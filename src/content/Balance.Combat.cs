namespace Korvan.Content;

public static partial class Balance
{
    /// <summary>The reach and damage of what chips and passives leave in the world.</summary>
    public static class Combat
    {
        public const float FriendlyBlastRadius = 7.5f;
        public const float EnemyBlastRadius = 6.5f;
        public const float CorruptedBlastRadius = 7;
        public const float PyromaniacRadius = 11;
        public const float ShockRadius = 9;
        public const float ShockDamage = 20;
        public const float DelayedShockDamage = 10;
        public const float ImpiousRadius = 9;
        public const float SlashRadius = 9;
        public const float SlashDamage = 8;
        public const float SwitchSlashDamage = 12;
        public const float LightningAuraRadius = 20;
        public const float FlameDamage = 5;
        public const float FlameSeconds = 1.6f;
        public const float BurnInterval = 0.5f;
        public const float ReverseRadius = 5;
        public const float RuneRadius = 4;
        public const float BladeLength = 12;

        /// <summary>More than the gap between two shots of any gun that keeps two in the air.</summary>
        public const float ChainReach = 65;

        /// <summary>Seconds for which rail marks are collected, more than any gun takes to fire again, and their least spacing.</summary>
        public const float RailWindow = 1.3f;
        public const float RailSpacing = 4;

        /// <summary>The standing shots that the player's fields may hold at once.</summary>
        public const int FieldShots = 80;
    }
}
