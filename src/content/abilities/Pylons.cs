/*
 * Builds the totem with its burst, and the tesla pylon with the arc that links pylons, and
 * registers them with their effects. The totem's effects exist in one version per affliction:
 * InVersions puts a hidden child for each colour under a single pooled effect and lists them in a
 * table by number, from which a version can be picked. The burst's collider gets the same colour
 * list, so a number means the same colour in both. TotemCharge and BurstWidth keep warning, hit
 * area and blast alike in time and size.
 */
using static Korvan.Content.AbilityParts;

namespace Korvan.Content;

/// <summary>The two things that are planted and then work by themselves: the totem and the tesla pylon.</summary>
public sealed class Pylons : IPoolTable
{
    /// <summary>How long a totem's charge is shown, which its ability must match.</summary>
    public const float TotemCharge = 1.1f;
    /// <summary>
    /// Width of the burst's hit area on the floor. The charge aura has exactly this width, while
    /// the glow is drawn at 1.3 times it, 46.8, and the surge at 1.1 times, 39.6.
    /// </summary>
    private const float BurstWidth = 36;

    /// <summary>By <see cref="TotemAffliction"/>.</summary>
    private static readonly Color[] Colors =
    [
        FxColor.Fire,
        FxColor.Gold,
        FxColor.Poison,
        FxColor.Bone,
        FxColor.Shock,
        FxColor.Frost,
        FxColor.Cobalt,
    ];

    private static Template Totem =>
        new(
            "Totem",
            root =>
            {
                var figure = root.AddChild("Figure");
                // The second name is the figure's clip for that state; spawn and idle need no
                // entry, as their clips bear the state's own name.
                var controller = Controllers
                    .FollowBools("spawn", "idle", "active", "death")
                    .With("active", "working")
                    .With("death", "vanish");
                figure.Add(
                    new _Sc_TotemAnimator
                    {
                        _animator = figure.AsStanding(Device("totem").Clip("spawn", Move.Spawn, 0.1f), controller),
                    }
                );
                // Moves the totem when it is enabled less than 10.5 from the hero, so it may not
                // stay where its launcher put it. Aiming right, the first place tried is about
                // (8.6, -6) from the hero.
                root.Add<SetAside>();
                root.Shadow(6, Drop)
                    .Add(new _Sc_Totem { totemChargeSound = Sounds.TotemPlace, totemExploSound = Sounds.TotemPulse });
            }
        );

    private static Template Burst =>
        new(
            "Totem burst",
            root =>
            {
                root.AsFloorArea(BurstWidth);
                root.Add(
                    new SpriteRenderer
                    {
                        Sprite = Art.Sprite("fx/glow"),
                        Size = new Vector2(1, EffectRecipes.FloorSquash) * BurstWidth * 1.3f,
                        Blend = Blend.Additive,
                        SortingLayer = SortingLayer.Ground,
                    }
                );
                root.Add(
                    new _Sc_TotemCollider
                    {
                        colorList = Colors,
                        dotDamages = 5,
                        dotDuration = 8,
                        stunDuration = 3,
                    }
                );
            }
        );

    private static Template Pylon =>
        new(
            "Pylon",
            root =>
            {
                var top = new Vector2(0, 3.4f);
                var foot = root.AddChild("Foot");
                foot.AsCircle(3, Tags.Pike).Entity.Add<_Sc_ArcTeslaCollider>();
                foot.AddChild("Arc origin", new(0, 1));
                var look = Device("pylon")
                    .Clip("spawn", Move.Spawn, 0.22f)
                    .Skin("FACE")
                    .Skin("3_4")
                    .Skin("DOS", hide: ["gem"]);
                root.AddChild("Figure")
                    .AsStanding(look, Controllers.FollowBools("start", "idle").With("start", "spawn"));
                // Both looks start hidden and run without an end, so they last for as long as they
                // are shown and must be switched by hiding and showing, not by waiting for them to
                // finish.
                root.AddHidden("Alone", top).Glint(FxColor.Shock, 3.5f, EffectRecipes.Forever);
                root.AddHidden("Linked", top).Lightning(FxColor.Shock, 5, EffectRecipes.Forever).Glow(FxColor.Shock, 7);
                root.Shadow(4.5f, Drop).Add<_sc_ArcTeslaAnimState>();
                root.Add(new _Sc_ArcTesla { radiusSphere = 38 });
            }
        );

    private static Template Arc =>
        new(
            "Arc",
            root =>
            {
                // The collider has its own fixed radius, so the flicker of the line's width below
                // changes the look of the arc and not its reach.
                root.AsArea(new EdgeCollider { Radius = 0.9f }, Tags.PikeArc);
                var line = root.Add(
                    new LineRenderer
                    {
                        Look = LineLook.Beam(FxColor.Shock),
                        Width = 0.7f,
                        SortingLayer = SortingLayer.FX,
                    }
                );
                // Once it plays, this clip sets the width between 0.4 and 1.1 in place of the 0.7
                // above. It begins and ends at 0.5, so the loop shows no jump.
                var flicker = new Clip(0.2f, loop: true).Float(
                    width => line.Width = width,
                    (0, 0.5f),
                    (0.04f, 1.1f),
                    (0.09f, 0.4f),
                    (0.14f, 0.85f),
                    (0.2f, 0.5f)
                );
                root.Animated(Controllers.Playing(flicker));
                root.Add<_Sc_ArcTeslaCollider>();
            }
        );

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.TotemPrefab, Totem);
        pools.Effect(EffectTags.TotemhitPrefab, Burst);
        // Lasts 2 seconds, the charge of 1.1 and another 0.9, so the eyes still glow after the
        // charge is complete.
        pools.Effect(
            EffectTags.TotemEyesFx,
            fx =>
                InVersions(
                    fx,
                    TotemCharge + 0.9f,
                    (eyes, color) =>
                        eyes.Shifted(face => face.Glow(color, 7).Charge(color, 9, TotemCharge), offset: new(0, 4))
                )
        );
        pools.Effect(
            EffectTags.TotemstartFx,
            fx => InVersions(fx, TotemCharge, (floor, color) => floor.Aura(color, BurstWidth, TotemCharge + 0.2f))
        );
        pools.Effect(
            EffectTags.TotemLiberation,
            fx => InVersions(fx, 0.4f, (burst, color) => burst.Surge(color, BurstWidth * 1.1f).Pillar(color, 7))
        );
        pools.Effect(EffectTags.TotemDeath, fx => fx.Puff(FxColor.Dust, 9).Debris(FxColor.Bone, 12));

        pools.Effect(EffectTags.TeslaObj, Pylon);
        pools.Effect(EffectTags.TeslaLinkObj, Arc, prefill: 10);
        pools.Effect(
            EffectTags.TeslaSpawnFx,
            fx => fx.Impact(FxColor.Shock, 7).Shifted(floor => floor.Dust(FxColor.Dust, 7), offset: Floor)
        );
        pools.Effect(EffectTags.TeslaEndFx, fx => fx.Ring(FxColor.Friendly, 9).Sparks(FxColor.Shock, 9));
    }

    // The glints are the effect's only direct emitter, and so decide how long it lasts.
    private static Entity InVersions(Entity fx, float seconds, Action<Entity, Color> recipes)
    {
        // The table sits on the effect itself, next to the white glint that all versions share.
        var versions = fx.Glint(Color.White, 6, seconds).Add<_Sc_FxVersion>();
        foreach (var (id, color) in Colors.Index())
        {
            // The position in Colors is cast to the affliction, so the list must keep the enum's
            // order, starting at zero. The version gets the affliction's name, and the recipe
            // draws on this child and not on the effect, so its emitters do not count as direct
            // ones. A further affliction needs a further colour, or it has no version.
            var version = fx.AddHidden(((TotemAffliction)id).ToString());
            recipes(version, color);
            versions.fxTable.Add(new(version, id, version.Name));
        }
        return fx;
    }
}
