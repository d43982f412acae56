namespace Korvan.Content;

/// <summary>The rare marks of a hit on a hero, which are made when needed and then destroyed.</summary>
public static class HeroFeedback
{
    private const float Seconds = 1.2f;

    public static readonly Template Poisoned = Mark(
        "Poisoned",
        Sounds.Poison,
        mark => mark.Bubbles(FxColor.Poison, 8, Seconds)
    );

    public static readonly Template Stunned = Mark(
        "Stunned",
        Sounds.Stun,
        mark => mark.Shifted(stars => stars.Dizzy(FxColor.Gold, 6, Seconds), offset: new(0, 6))
    );

    public static readonly Template Dented = Mark(
        "Dented",
        Sounds.KorvanHit,
        mark => mark.Sparks(FxColor.Fire, 18, 12)
    );

    private static Template Mark(string name, _Sc_audioEvent sound, Action<Entity> recipes) =>
        new(
            name,
            mark =>
            {
                recipes(mark);
                mark.Add(new Expiry { Seconds = 2 * Seconds });
                sound.PlayFlat();
            }
        );
}
