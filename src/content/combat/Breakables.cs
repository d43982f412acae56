using Prop = Korvan.Game._Sc_objDestrucRandomSkin;

namespace Korvan.Content;

/// <summary>The props that break at a touch and drop a little loot.</summary>
public static class Breakables
{
    private const float Radius = 2.2f;
    private const int Pots = 6;

    private const int ScrapSkins = 2;

    private static readonly Color Shade = Color.Hex(0xd4d8e8);

    /// <summary>Bright or rusty.</summary>
    private static RigData ScrapLook =>
        new RigData("props/scrap-heap", Motion.Grounded).Skin("1", tint: Shade).Skin("2", tint: Color.Hex(0xe0b898));

    public static Template EnergyJar => Of("props/energy-jar", Prop.Psym, Sounds.Shatter);

    /// <summary>The only one that blocks the way. It takes two hits.</summary>
    public static Template ScrapHeap =>
        Of(Prop.Scrap, Sounds.ScrapBurst, look => look.AddRig(ScrapLook, size: 0.8f))
            .With(root => root.Require<Prop>().skinNumber = ScrapSkins + 1);

    /// <summary>A spot that mostly shows one of a biome's pots of money, and now and then energy or scrap.</summary>
    public static Template For(int biome)
    {
        string[] pictures = BiomeKit.All[biome].Breakables;
        var pots = Enumerable
            .Range(0, Pots)
            .Select(i => Of(pictures[i % pictures.Length], Prop.Money, Sounds.PotBreak));
        return OneOf([.. pots, EnergyJar, ScrapHeap]);
    }

    /// <summary>A spot that shows one of the given props at random.</summary>
    public static Template OneOf(params Template[] variants) =>
        new(
            "Breakable spot",
            root =>
            {
                root.Tag = Tags.ObjDestruMaster;
                foreach (var variant in variants)
                    root.AddChild(variant.Build()).Active = false;
                root.Add<_Sc_objDestrucManager>();
            }
        );

    // Most are plain pictures, because they stand in their hundreds.
    public static Template Of(string picture, int loot, _Sc_audioEvent sound) =>
        Of(loot, sound, look => look.Add(new SpriteRenderer { Sprite = Art.Sprite(picture), Color = Shade }));

    private static Template Of(int loot, _Sc_audioEvent sound, Action<Entity> addLook) =>
        new(
            "Breakable",
            root =>
            {
                addLook(root.Ensure(PropLayout.Skeleton, "Picture").Shadow(2.6f * Radius));
                var idle = root.Ensure(PropLayout.IdleEffect, "Idle effect");
                if (loot == Prop.Psym)
                    idle.Shifted(light => light.Glow(FxColor.Friendly.Faded(0.5f), 8), offset: new(0, 2.2f));
                Circle(PropLayout.Trigger, "Trigger", Radius, isTrigger: true).Tag = Tags.ObjDestruc;
                if (loot == Prop.Scrap)
                    Circle(PropLayout.Solid, "Solid", Radius * 0.9f, isTrigger: false);
                root.Add(new Prop { lootType = loot, destroySound = sound });

                Entity Circle(ChildPath path, string name, float radius, bool isTrigger)
                {
                    var part = root.Ensure(path, name);
                    part.Layer = Layers.Prop;
                    return part.Add(
                        new CircleCollider
                        {
                            Radius = radius,
                            Offset = new(0, 1.5f),
                            IsTrigger = isTrigger,
                        }
                    ).Entity;
                }
            }
        );
}
