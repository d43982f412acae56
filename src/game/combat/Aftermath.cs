namespace Korvan.Game;

/// <summary>What hits and ended shots leave behind in the world.</summary>
public static class Aftermath
{
    private const int HarvestedRemains = 3;

    /// <summary>Drops psym remains, thrown outward or left where they are.</summary>
    public static void PsymRemains(Vector2 position, int count, bool thrown)
    {
        for (int i = 0; i < count; i++)
            _Sc_psymRemainsPickUp.Drop(position, thrown);
    }

    /// <summary>Rolls a harvest chance, and drops its remains on success.</summary>
    public static void Harvest(Vector2 position, float chance)
    {
        if (Roll.From0To99.AtMostIfAny(chance))
            PsymRemains(position, HarvestedRemains, thrown: true);
    }

    public static void FireZone(Vector2 position, float damage) =>
        Effects.Place(EffectTags.MolotovObjSmall, position)?[0].Get<_Sc_damageZone>()?.manualStart(damage);

    public static void ReverseArea(Vector2 position, float size, float damage) =>
        Effects.Place<_Sc_ReverseArea>(EffectTags.ReverseAreaObj, position)?.ManualStart(size, damage);

    public static void ShockArea(Vector2 position, _Sc_CharaHealthOpti? spared, bool delayed) =>
        Effects
            .Play(EffectTags.ElectrochocArea, position, 0)
            ?.Get<_Sc_ElectrochocArea>()
            ?.manualStart(spared, delayed, fromPassive: false);

    /// <summary>Leaves a mark on the floor, with a size and strength of its own. Only so many stay at once.</summary>
    public static void Scorch(string tag, Vector2 position)
    {
        var mark = Effects.Play(tag, position);
        mark?.Get<_Sc_spriteRandomAlpha>()?.manualStart();
        mark?.Get<_Sc_randomScaleFx>()?.manualStart();
    }

    /// <summary>Plays an effect at a random angle.</summary>
    public static Entity? Splash(string tag, Vector2 position, Entity? parent = null) =>
        Effects.Play(tag, position, Rng.Visual.Range(0, 360), parent);

    /// <summary>Plays an effect every <paramref name="spacing"/> units along a line, but not at its start.</summary>
    public static void Row(string tag, Vector2 from, Vector2 to, float spacing)
    {
        float naturalPointNumber = Vector2.Distance(from, to) / spacing;
        int pointNumber = (int)naturalPointNumber;
        for (int i = 1; i <= pointNumber; i++)
            Effects.Play(tag, Vector2.Lerp(from, to, i / naturalPointNumber));
    }
}
