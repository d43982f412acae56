/*
 * Brings the fights with Dedavu and Virivavo to a chosen attack, and can play the last fight
 * through to the credits. The three fights with Virivavo go through VirivavoAt and differ in the
 * share of health left and the attack played. The crystal scenario builds the arena without
 * beginning the fight and just lets two seconds pass. PlayToTheCredits takes a fight that is
 * already set up.
 */
namespace Korvan.Tools;

/// <summary>Pictures of the last two bosses.</summary>
public static class LateBossScenarios
{
    private const int MostTaps = 100;

    [Scenario("boss-dedavu")]
    public static void DedavuLava(Host host) => new BossArena(host, Dedavu.Map).Begin().Play("lava", 3.6f);

    [Scenario("boss-virivavo-crystal")]
    public static void VirivavoCrystal(Host host)
    {
        _ = new BossArena(host, Virivavo.Map);
        host.Seconds(2);
    }

    [Scenario("boss-virivavo")]
    public static void VirivavoRegent(Host host) => VirivavoAt(host, health: 0.9f).Play("spread", 2.6f);

    [Scenario("boss-virivavo-scorpion")]
    public static void VirivavoScorpion(Host host) => VirivavoAt(host, health: 0.6f).Play("twin orbs", 3.4f);

    [Scenario("boss-virivavo-star")]
    public static void VirivavoStar(Host host) => VirivavoAt(host, health: 0.3f).Play("eye", 2.6f);

    /// <summary>Deals her the last blow, and presses through the speech.</summary>
    public static void PlayToTheCredits(Host host, BossArena fight)
    {
        // A hit for her whole health covers whatever share is left.
        fight.Health.DealDamage(Hit.Plain(fight.Health.MaxHealth));
        host.Until(() => _Sc_IntroSpeech.instance.canUseSpeech);
        // Ends as soon as the speech can no longer be used. The cap stops an endless loop if it
        // never closes: 100 taps at 0.2 seconds each make 20 seconds at most.
        for (int tap = 0; tap < MostTaps && _Sc_IntroSpeech.instance.canUseSpeech; tap++)
        {
            host.Input.Tap(Key.Space);
            host.Seconds(0.2f);
        }

        // The pattern also fails on null, so the wait goes on while there is no credits screen
        // yet.
        host.Until(() => Scene.Find<_Sc_creditsScreen>() is { inCredits: true });
    }

    /// <summary>Virivavo past her entrance, with a share of her health left.</summary>
    public static BossArena VirivavoAt(Host host, float health)
    {
        var fight = new BossArena(host, Virivavo.Map).WoundTo(health);
        host.MovePlayer(fight.Arena.At(new(-28, 8)));
        return fight;
    }
}
