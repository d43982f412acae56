namespace Korvan.Content;

public static partial class Balance
{
    /// <summary>The player's body in motion. It walks by a force, so its speed settles at force / (mass x damping).</summary>
    public static class Motion
    {
        public const float Mass = 1;

        /// <summary>Strong enough to start and stop within 0.15 s.</summary>
        public const float Damping = 24;

        public const float PilotSpeed = 27;
        public const float KorvanSpeed = 23;
        public const float PilotForce = PilotSpeed * Mass * Damping;
        public const float KorvanForce = KorvanSpeed * Mass * Damping;

        /// <summary>Before damping. It carries either body about 20 units.</summary>
        public const float DashSpeed = 166;
        public const float PilotDashCooldown = 0.55f;
        public const float KorvanDashCooldown = 0.9f;
    }

    /// <summary>The pilot's life. Any hit costs one shield or one heart.</summary>
    public static class Pilot
    {
        public const int Hearts = 5;
        public const float HitRadius = 1.5f;
        public const float HitInvulnerability = 1.2f;

        /// <summary>The share of damage that each shield adds with passive E018.</summary>
        public const float DamagePerShield = 0.05f;

        /// <summary>The chance of a heal with S010, for each of the two colliders that a dodged hit meets: the card says twice this.</summary>
        public const float DodgeHealChance = 5;
    }

    /// <summary>The Korvan's gauge: two or three rooms fill it, and it lasts about 19 s.</summary>
    public static class Energy
    {
        public const float Maximum = 1500;
        public const float NeededToSwitch = Maximum;
        public const float ShieldCost = 1000;

        /// <summary>Drained every 0.1 s. Energy passives lower it, down to 5.</summary>
        public const float DrainPerTick = 8;

        /// <summary>The percentage of the drain that each energy passive saves.</summary>
        public const float DrainSavedPerPassive = 3;

        public const float Remain = 15;

        /// <summary>Scales all that is gained but from packs. Any more, and a late build hardly ever leaves the Korvan.</summary>
        public const float GainFactor = 0.5f;

        /// <summary>The percentage of the gauge that E013 and E015 give, before it is doubled and scaled as any gain is: the cards say 2.</summary>
        public const float PassiveGain = 2;

        /// <summary>Gained every 0.1 s of a fight with passive E001, before it is doubled and scaled in the same way.</summary>
        public const float RegenerationPerTick = 2;

        /// <summary>Long enough that one fan of shots costs the Korvan one hit.</summary>
        public const float HitInvulnerability = 0.19f;
    }
}
