namespace Korvan.Content;

// His orbs, blasts and effects.
public sealed partial class Vizav
{
    private const string Blink = "vizavBlink";
    private const string HandBurst = "vizavHandBurst";
    private const string GreatBlast = "vizavGreatBlast";
    private const string QuickBlast = "vizavQuickBlast";
    private const float GreatBlastDelay = 1.7f;
    private const float QuickBlastDelay = 1.1f;
    private const float OrbWait = 0.8f;

    public void Register(PoolCatalog pools)
    {
        const float Burst = _Sc_vizavSarcophage.SecondsToBurst;
        const float Death = _Sc_vizavTestDeathFeedback.SecondsToVanish;
        pools.Effect(EffectTags.BossBiome1handPortal, new Template("Hand portal", BuildHandPortal), prefill: 6);
        pools.Object(
            PoolTags.EnmTeleportBulletPooler,
            new Template("Teleporting orb", BuildOrb),
            prefill: 6,
            limit: 24
        );
        AddBlast(pools, GreatBlast, size: 52, GreatBlastDelay);
        AddBlast(pools, QuickBlast, size: 30, QuickBlastDelay);

        pools.Effect(
            Blink,
            fx =>
                fx.Portal(FxColor.Arcane, 22, 0.35f, aspect: 1).Puff(FxColor.Arcane, 18).Sparks(FxColor.Arcane, 22, 14)
        );
        pools.Effect(
            HandBurst,
            fx => fx.Dust(FxColor.Dust, 8, 4).Portal(FxColor.Arcane, 7, TrailHandSeconds),
            prefill: 30
        );
        pools.Effect(EffectTags.VizavPortailDeath, fx => fx.Ring(FxColor.Arcane, 14).Puff(FxColor.Arcane, 9));
        pools.Effect(
            EffectTags.VizavOrbeImpact,
            fx => fx.Portal(FxColor.Arcane, 9, 0.2f, aspect: 1).Sparks(FxColor.Arcane)
        );
        pools.Effect(
            EffectTags.VizavOrbeTeleport,
            fx => fx.Portal(FxColor.Arcane, 10, OrbWait, aspect: 1).Charge(FxColor.Hostile, 14, OrbWait)
        );
        pools.Effect(
            EffectTags.VizavSarcophageFx,
            fx =>
                fx.Shifted(
                        floor => floor.Portal(FxColor.Arcane, 30, Burst).Dust(FxColor.Dust, 20, 12),
                        offset: new(0, -9)
                    )
                    .Shifted(
                        late =>
                            late.Charge(FxColor.Hostile, 40, Burst - _Sc_vizavSarcophage.SecondsToCrack)
                                .Debris(FxColor.Bone, 18),
                        _Sc_vizavSarcophage.SecondsToCrack
                    )
        );
        pools.Effect(
            EffectTags.VizavSarcophageExploFx,
            fx =>
                fx.Shockwave(FxColor.Arcane, 70)
                    .Debris(FxColor.Bone, 40, 20)
                    .Dust(FxColor.Dust, 30, 14)
                    .LightFlash(FxColor.Arcane, 90)
        );
        pools.Effect(
            EffectTags.VizavDeathFx,
            fx =>
                BossPools.Finale(
                    BossPools.Throes(fx.Portal(FxColor.Arcane, 36, Death, aspect: 1), reach: 8, Death),
                    Death
                )
        );
    }

    private static void AddBlast(PoolCatalog pools, string tag, float size, float delay)
    {
        pools.Effect(tag, EnemyPools.Strike("Blast", size, delay, tag + "Burst", Sounds.ExplosionLarge));
        pools.Effect(
            tag + "Burst",
            fx =>
                fx.Shockwave(FxColor.Hostile, size)
                    .Ring(FxColor.Arcane, size)
                    .Sparks(FxColor.Hostile, size, 24)
                    .Dust(FxColor.Dust, 0.6f * size, 14)
                    .LightFlash(FxColor.Hostile, 1.5f * size)
        );
    }

    private static void BuildOrb(Entity orb)
    {
        var shot = orb.AsEnemyShot(radius: 1.9f).Wearing("fx/shot-enemy-heavy", "shots/tail", size: 1.5f);
        shot.teleport = true;
        var feelers = orb.AddChild("Feelers");
        Entity Feeler(float angle) => EnemyBody.AddSpoke(feelers, angle, 0);

        // The hull, with the ordinary look, is off while the orb waits.
        feelers.Add(
            new SpriteRenderer
            {
                Sprite = Art.Sprite("fx/shot-enemy-heavy"),
                Color = FxColor.Arcane,
                SortingLayer = SortingLayer.Alerts,
                SortingOrder = -2,
            }
        );
        orb.Add(
            new _Sc_TeleportingProjectile
            {
                spawnPoint = Feeler(0),
                spawnPoint2 = Feeler(55),
                spawnPoint3 = Feeler(-55),
                myLayerMask = Masks.Walls,
                laserRange = 4.5f,
                tagToDetect = Tags.Player,
                radiusSphere = 22,
                tagToDetect2 = Tags.Wall,
                radiusSphere2 = 6,
                teleportDelay = OrbWait,
                orbStartSound = Sounds.Teleport,
                orbMoveSound = Sounds.BossOrbLaunch,
            }
        );
    }
}
