using static Korvan.Content.Balance.Weapons;

namespace Korvan.Content;

/// <summary>The five Korvans and their attacks, in the order of their ids.</summary>
public static class Korvans
{
    public static readonly IReadOnlyList<KorvanModel> All =
    [
        new("aegis", Motion.Heavy, Pace: 1, ArmSpan: 5.4f, FanAngle: 9, IonCannon, Salvo),
        new("cinder", Motion.Heavy, Pace: 0.9f, ArmSpan: 6, FanAngle: 8, SlagScatter, Firepot) { Stature = 1.06f },
        new("tempest", Motion.Heavy, Pace: 1.2f, ArmSpan: 4.2f, FanAngle: 11, ArcRepeater, StormNet)
        {
            Stature = 0.97f,
        },
        new("glacier", Motion.Heavy, Pace: 0.95f, ArmSpan: 4.7f, FanAngle: 14, RimeLance, Prism) { Stature = 1.08f },
        new("briar", Motion.Hovering, Pace: 1.1f, ArmSpan: 5, FanAngle: 15, SporeSeekers, ThornWheels),
    ];

    /// <summary>Steady, heavy bolts.</summary>
    private static Sc_basicAttack IonCannon() =>
        Attack(KorvanPrimary, Sounds.KorvanCannon, kick: 0.5f, size: 1.7f, shot => shot.rotationRange = 1.5f);

    /// <summary>A wide fan of shells that explode.</summary>
    private static Sc_basicAttack Salvo() =>
        Attack(
            KorvanSecondary with
            {
                Damage = 14,
            },
            Sounds.KorvanSalvo,
            kick: 1.6f,
            size: 1.8f,
            shot => (shot.explode, shot.explodeDamage) = (true, 20)
        );

    /// <summary>A short blast that throws enemies back.</summary>
    private static Sc_basicAttack SlagScatter() =>
        Attack(
            KorvanPrimary with
            {
                Damage = 15,
                Cooldown = 0.55f,
                Range = 32,
                Shots = 5,
            },
            Sounds.KorvanScatter,
            kick: 1.1f,
            size: 1.3f,
            shot => (shot.canPushback, shot.rotationRange, shot.transformRange) = (true, 5, 0.5f)
        );

    /// <summary>One slow shell that explodes and leaves the floor burning.</summary>
    private static Sc_basicAttack Firepot() =>
        Attack(
            KorvanSecondary with
            {
                Damage = 40,
                Cooldown = 3.5f,
                Speed = 42,
                Range = 38,
                Shots = 1,
            },
            Sounds.KorvanMortar,
            kick: 2,
            size: 3,
            shot => (shot.explode, shot.explodeDamage, shot.canMolotov, shot.molotovDamage) = (true, 60, true, 0.3f)
        );

    /// <summary>Quick bursts that may shock, and stray too far to carry across a room.</summary>
    private static Sc_basicAttack ArcRepeater() =>
        Attack(
            KorvanPrimary with
            {
                Damage = 11,
                Cooldown = 0.3f,
                Speed = 110,
            },
            Sounds.KorvanGatling,
            kick: 0.3f,
            size: 1.1f,
            shot =>
                (shot.burstNumber, shot.burstDelay, shot.limitBurstDelay, shot.electroChances, shot.rotationRange) = (
                    3,
                    0.03f,
                    0.03f,
                    15,
                    10
                )
        );

    /// <summary>A slow line of shots that pass through enemies, with arcs between them.</summary>
    private static Sc_basicAttack StormNet() =>
        Attack(
            KorvanSecondary with
            {
                Damage = 27,
                Speed = 34,
                Range = 48,
            },
            Sounds.ShockBurst,
            kick: 1.2f,
            size: 1.5f,
            shot => (shot.chain, shot.destroyOnEnemy) = (true, false)
        );

    /// <summary>A far, fast shot that runs through a whole line of enemies and slows them.</summary>
    private static Sc_basicAttack RimeLance() =>
        Attack(
            KorvanPrimary with
            {
                Damage = 60,
                Cooldown = 0.7f,
                Speed = 170,
                Range = 120,
            },
            Sounds.KorvanLance,
            kick: 1.2f,
            size: 2,
            shot => (shot.destroyOnEnemy, shot.freeze, shot.freezeForce, shot.freezeTime) = (false, true, 2, 2)
        );

    /// <summary>Three shots, each with a laser that bounces off walls.</summary>
    private static Sc_basicAttack Prism() =>
        Attack(
            KorvanSecondary with
            {
                Damage = 36,
                Speed = 90,
                Shots = 3,
            },
            Sounds.KorvanPrism,
            kick: 1.5f,
            size: 1.4f,
            shot => (shot.selfPulsar, shot.bounceNumber) = (true, 2)
        );

    /// <summary>Pairs of slow shots that seek enemies and poison them.</summary>
    private static Sc_basicAttack SporeSeekers() =>
        Attack(
            KorvanPrimary with
            {
                Damage = 11,
                Cooldown = 0.36f,
                Speed = 52,
                Shots = 2,
            },
            Sounds.KorvanSpores,
            kick: 0.3f,
            size: 1.3f,
            shot => (shot.homing, shot.baseCanDot, shot.canDot) = (true, true, true)
        );

    /// <summary>Three large blades that spin through enemies and bounce around the room.</summary>
    private static Sc_basicAttack ThornWheels() =>
        Attack(
            KorvanSecondary with
            {
                Damage = 45,
                Cooldown = 4,
                Speed = 44,
                Range = 150,
                Shots = 3,
            },
            Sounds.KorvanSaws,
            kick: 1.2f,
            size: 2.2f,
            shot => (shot.spinningBullet, shot.destroyOnEnemy, shot.bounceNumber) = (true, false, 4)
        );

    private static Sc_basicAttack Attack(
        Balance.Gun pace,
        _Sc_audioEvent sound,
        float kick,
        float size,
        Action<Sc_basicAttack> tune
    )
    {
        var attack = HeroParts.Attack(pace, sound, kick);
        attack.sizeMultiplier = size;
        tune(attack);
        return attack;
    }
}
