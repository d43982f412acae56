namespace Korvan.Content;

/// <summary>The effects that several bosses use.</summary>
public sealed class BossPools : IPoolTable
{
    public const string Remains = "bossRemains";

    private const float PiecesSeconds = 0.8f;
    private const float Arrival = _Sc_miniBossDeathFeedBack.SecondsToAppear;

    /// <summary>The seconds from a mini-boss's death to the blast in which it is gone.</summary>
    public const float Agony = 2.5f;

    public void Register(PoolCatalog pools)
    {
        pools.Effect(Remains, EnemyPools.Pieces(PiecesSeconds), prefill: 1);
        pools.Effect(EffectTags.BossDestination, fx => fx.Summoning(12, 1.2f));
        pools.Effect(EffectTags.Enemylaserloop2, fx => fx.Charge(FxColor.Hostile, 10));
        pools.Effect(
            EffectTags.Enemylaserloop2Corrupted,
            fx => fx.Charge(FxColor.Hostile, 10).Charge(FxColor.Poison, 4)
        );
        pools.Effect(
            EffectTags.MGMLaserChargeShootFx,
            fx => fx.Charge(FxColor.Hostile, 12).Shifted(late => late.Muzzle(FxColor.Hostile, 9), delay: 0.5f)
        );
        pools.Effect(EffectTags.MiniBossSpawnOrbFx, new Template("Arrival orb", BuildOrb));
        pools.Effect(
            EffectTags.MiniBossSpawnFx,
            fx =>
                fx.Shifted(floor => floor.Summoning(28, Arrival), offset: new(0, -5))
                    .Charge(FxColor.Hostile, 36, Arrival)
                    .Shifted(
                        late =>
                            late.Pillar(FxColor.Hostile, 16).Shockwave(FxColor.Hostile, 50).Dust(FxColor.Dust, 26, 14),
                        Arrival
                    )
        );
        pools.Effect(EffectTags.MiniBossDeathFx, fx => Finale(fx.Rays(FxColor.Hostile, 34, Agony), Agony));
        pools.Effect(EffectTags.MiniBossDeathHitFx, fx => Throes(fx, reach: 7, Agony));
    }

    /// <summary>Blasts all over a dying body, ever faster.</summary>
    public static Entity Throes(Entity effect, float reach, float seconds)
    {
        const int Blasts = 9;
        for (int i = 0; i < Blasts; i++)
            effect.Shifted(
                blast => blast.Explosion(FxColor.Fire, 1.3f * reach),
                delay: seconds * MathF.Sqrt((float)i / Blasts),
                offset: Maths.Direction(i * EffectRecipes.GoldenAngle) * reach * (0.5f + 0.25f * (i % 3))
            );
        return effect;
    }

    /// <summary>The blast in which a boss is gone, which rolls on for as long as its pieces fly.</summary>
    public static Entity Finale(Entity effect, float delay) =>
        effect.Shifted(
            last =>
                Throes(last.Rays(FxColor.Gold, 56, PiecesSeconds), reach: 14, PiecesSeconds * 0.75f)
                    .Explosion(FxColor.Fire, 40)
                    .Shockwave(FxColor.Bone, 70)
                    .Debris(FxColor.Bone, 36, 22)
                    .Sparks(FxColor.Gold, 44, 28)
                    .LightFlash(FxColor.Fire, 90),
            delay
        );

    private static void BuildOrb(Entity orb)
    {
        var ball = orb.AddChild("Ball")
            .Glow(FxColor.Hostile, 34, SortingLayer.Background)
            .Lightning(FxColor.Hostile, 20, Arrival);
        ball.Add(
            new SpriteRenderer
            {
                Sprite = Art.Sprite("fx/shot-enemy-heavy"),
                Size = new(8),
                SortingLayer = SortingLayer.Background,
            }
        );
        orb.Add(new _Sc_feedBackLifeTime { lifeTime = Arrival });
        orb.Add(
            new _Sc_GrowParticles
            {
                speed = 1,
                maxTime = Arrival - 0.1f,
                growthCurve = Curve.Smooth((0, 0), (0.5f, 0.45f), (Arrival - 0.1f, 1)),
                particleTable = [new(ball)],
            }
        );
    }
}
