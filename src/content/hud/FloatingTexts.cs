namespace Korvan.Content;

/// <summary>The numbers that rise from a hit, a heal or a gain. Each has its label as child 0.</summary>
public sealed class FloatingTexts : IPoolTable
{
    private const float Seconds = 0.9f;
    private const float DamageSeconds = 0.6f;
    private const float IconSide = 2.2f;

    /// <summary>In the tenths of a frame that gain texts count in.</summary>
    private const float GainLife = 5.4f;

    public static readonly Template Heal = Passing<_Sc_setTextValueHeal>("icons/heart", Palette.Heart);
    public static readonly Template Energy = Passing<_Sc_setTextValueEnergy>("icons/energy-pack", Palette.Energy);
    public static readonly Template Key = Passing<_Sc_setTextValueKey>("icons/key", Palette.BrassLight);

    private static readonly Template Damage = new(
        "Damage number",
        root =>
        {
            var label = AddPopping(root, TextStyles.Damage, DamageSeconds);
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
            "Floating text",
            root =>
            {
                var text = AddWithIcon(root, icon, color);
                text.Add<T>();
                text.Require<Animator>().Controller!.State("play").Clip!.Event(Seconds, root.Destroy);
            }
        );

    private static Template Gain<T>(string icon, Color color)
        where T : GainText, new() =>
        new(
            "Gain text",
            root =>
            {
                AddWithIcon(root, icon, color);
                root.Add(new T { lifetime = GainLife });
            }
        );

    private static Entity AddWithIcon(Entity root, string icon, Color color)
    {
        var text = AddPopping(root, TextStyles.World with { Size = 1.9f, Color = color }, Seconds, isGain: true)
            .Aligned(Anchor.Left)
            .Entity;
        text.AddImage(icon, IconSide).At(Anchor.Right, -0.2f);
        return text;
    }

    /// <summary>It pops from larger than life, and shrinks away.</summary>
    private static Label AddPopping(Entity root, TextStyle style, float seconds, bool isGain = false)
    {
        var text = root.AddChild("Text");
        var label = text.Add(new Label { Text = "+1", Style = style }).Sized(0);
        var canvas = text.Add(
            new Canvas
            {
                InWorld = true,
                TakesPointer = false,
                SortingLayer = SortingLayer.Readouts,
            }
        );
        text.Add(new NumberFlight(label, canvas) { IsGain = isGain, Lead = isGain ? IconSide : 0 });
        var life = new Clip()
            .Eased(Ease.Out)
            .Scale(text, (0, NumberFlight.Pop), (0.12f, 1), (seconds - 0.05f, 1), (seconds, 0.6f));
        text.Animated(Controllers.Playing(life));
        return label;
    }
}
