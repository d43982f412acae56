namespace Korvan.Content;

/// <summary>The numbers that rise from a hit, a heal or a gain. Each has its label as child 0.</summary>
public sealed class FloatingTexts : IPoolTable
{
    private const float Seconds = 0.9f;
    private const float DamageSeconds = 0.6f;
    private const float IconSide = 2;

    /// <summary>In the tenths of a frame that gain texts count in.</summary>
    public const float GainLife = 5.4f;

    public static readonly Template Heal = Passing<_Sc_setTextValueHeal>("icons/heart", Palette.Heart);
    public static readonly Template Energy = Passing<_Sc_setTextValueEnergy>("icons/energy-pack", Palette.Energy);
    public static readonly Template Key = Passing<_Sc_setTextValueKey>("icons/key", Palette.BrassLight);

    private static readonly Template Damage = new(
        "Damage number",
        root =>
        {
            var label = AddPopping(root, TextStyles.Damage, DamageSeconds, out var canvas);
            label.Entity.Add(new NumberFlight(label, canvas));
            root.Add(
                new _Sc_textSize
                {
                    textChild = label,
                    _sc_randomPosition = root.Add<_Sc_randomPosition>(),
                    activeTime = DamageSeconds,
                    pallier1 = 200,
                    sizeBuffValue1 = 1.35f,
                    pallier2 = 50,
                    sizeBuffValue2 = 1.15f,
                    // The third size is for critical hits alone.
                    pallier3 = float.PositiveInfinity,
                    sizeBuffValue3 = 1.6f,
                }
            );
        }
    );

    public void Register(PoolCatalog pools)
    {
        pools.Object(PoolTags.TextDamagePooler, Damage, prefill: 24, limit: 120);
        pools.Object(PoolTags.TextCtPooler, Gain<_Sc_ctTextLifetime>("icons/ability-bomb", Palette.SaffronLight));
        pools.Object(PoolTags.TextShieldPooler, Gain<_Sc_shieldTextLifetime>("icons/shield", Palette.CobaltLight));
    }

    private static Template Passing<T>(string icon, Color color)
        where T : Component, new() =>
        new(
            $"Floating {icon}",
            root =>
            {
                var text = AddTally(root, icon, color).Entity;
                text.Add<T>();
                text.Require<Animator>().Controller!.State("play").Clip!.Event(Seconds, root.Destroy);
            }
        );

    private static Template Gain<T>(string icon, Color color)
        where T : GainText, new() =>
        new(
            $"Gained {icon}",
            root =>
            {
                AddTally(root, icon, color);
                root.Add(new T { lifetime = GainLife });
            }
        );

    /// <summary>Appends a figure with an icon, which goes beside the hero.</summary>
    public static Label AddTally(Entity root, string icon, Color color)
    {
        var label = AddPopping(root, TextStyles.World with { Size = 1.7f, Color = color }, Seconds, out var canvas)
            .Aligned(Anchor.Left);
        label.Entity.AddImage(icon, IconSide).At(Anchor.Right, -0.2f);
        label.Entity.Add(new HeroTally(label, canvas) { Lead = IconSide });
        return label;
    }

    /// <summary>It pops from larger than life, and shrinks away.</summary>
    private static Label AddPopping(Entity root, TextStyle style, float seconds, out Canvas canvas)
    {
        var text = root.AddChild("Text");
        var label = text.Add(new Label { Text = "+1", Style = style }).Sized(0);
        canvas = text.Add(
            new Canvas
            {
                InWorld = true,
                TakesPointer = false,
                SortingLayer = SortingLayer.Readouts,
            }
        );
        var life = new Clip()
            .Eased(Ease.Out)
            .Scale(text, (0, NumberFlight.Pop), (0.12f, 1), (seconds - 0.05f, 1), (seconds, 0.6f));
        text.Animated(Controllers.Playing(life));
        return label;
    }
}
