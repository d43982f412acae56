/*
 * Brings a running game to one moment of a hero's play per scenario, mostly by pressing input
 * actions and then letting a set time pass. The extension methods below the scenarios are the
 * shared steps: they start a room, steer, aim, hold an action and board a Korvan. Those that reach
 * the player go through Hub, so a run must have been started first. The Korvan attack scenarios
 * differ only in their hero id and share FireBothAttacks. The waits choose the moment that is left
 * standing, so changing one changes the result.
 */
namespace Korvan.Tools;

/// <summary>The heroes, played through the real input actions.</summary>
public static class PlayerScenarios
{
    /// <summary>A little longer than an action must be held to be confirmed.</summary>
    private const float HoldSeconds = 0.3f;

    private static Sc_Cerveau Hub => Sc_Cerveau.instance;

    [Scenario("pilot-firing")]
    public static void PilotFiring(Host host)
    {
        var enemy = host.StartFight().AddEnemy(Roster.Kiln, new(28, 3), awake: false);
        host.Input.Press("Attack");
        // The aim is worked out again at each check, from where the enemy and the gun are then, so
        // it follows both until the first loss of health.
        host.Until(() =>
        {
            host.PointAt(enemy.Position - Hub.Gun.Position);
            return enemy.currentHealth < enemy.MaxHealth;
        });
        // Ends in the frame after a volley: one fired in frame 120 is caught in frame 121.
        host.Until(() => Hub.sc_fire.LastVolleyFrame == Time.Frame - 1);
    }

    [Scenario("pilot-arrival")]
    public static void PilotArrival(Host host)
    {
        host.LoadBiome();
        // Exists comes first so that Hub is not read before there is an instance.
        host.Until(() => Sc_Cerveau.Exists && Hub.sc_anim.spawn, seconds: 30);
        host.Seconds(1.25f);
    }

    [Scenario("pilot-dash")]
    public static void PilotDash(Host host)
    {
        host.StartArena();
        host.Walk(new(1, 0));
        host.Frames(2);
        host.Input.Tap("Dash");
        host.Seconds(0.15f);
    }

    [Scenario("pilot-shield")]
    public static void PilotShield(Host host)
    {
        host.StartArena();
        Hub._sc_energieRobot.E021IncrementEnergy();
        host.Hold("Shield");
        // Hold has already let go of the action, so this time is added to its 0.3 seconds: the
        // moment lies at least a second after the press.
        host.Seconds(0.7f);
    }

    [Scenario("pilot-death")]
    public static void PilotDeath(Host host)
    {
        host.StartArena();
        host.Seconds(1);
        // No frame passes between the hits, so the loop relies on DealDamage itself to set isDead.
        while (!Hub._sc_piloteHealth.isDead)
            Hub._sc_piloteHealth.DealDamage(new() { goesThroughDash = true });
        host.Seconds(1.1f);
    }

    [Scenario("korvan-switch")]
    public static void KorvanSwitch(Host host)
    {
        host.StartArena();
        host.PointAt(new(30, 0));
        host.BoardKorvan();
        host.Seconds(0.15f);
    }

    [Scenario("korvan-aegis")]
    public static void Aegis(Host host) => FireBothAttacks(host, hero: 3);

    [Scenario("korvan-cinder")]
    public static void Cinder(Host host) => FireBothAttacks(host, hero: 4);

    [Scenario("korvan-tempest")]
    public static void Tempest(Host host) => FireBothAttacks(host, hero: 5);

    [Scenario("korvan-glacier")]
    public static void Glacier(Host host) => FireBothAttacks(host, hero: 6);

    [Scenario("korvan-briar")]
    public static void Briar(Host host) => FireBothAttacks(host, hero: 7);

    /// <summary>A real run, inside an open room that has no enemies of its own.</summary>
    public static Arena StartFight(this Host host, int hero = Sc_BotsDictionnary.FirstHeroId) =>
        host.StartArena(biome: 0, "fight-hall", hero);

    public static void Walk(this Host host, Vector2 direction) =>
        host.Input.SetAxes("Horizontal", "Vertical", direction);

    /// <summary>Puts the mouse at an offset from the gun.</summary>
    public static void PointAt(this Host host, Vector2 offset) =>
        host.Input.MoveMouse(Camera.Main!.WorldToScreen(Hub.Gun.Position + offset));

    /// <summary>Holds an action for long enough to confirm it.</summary>
    public static void Hold(this Host host, string action)
    {
        host.Input.Press(action);
        host.Seconds(HoldSeconds);
        host.Input.Release(action);
        host.Frames();
    }

    /// <summary>Fills the gauge and switches.</summary>
    public static void BoardKorvan(this Host host)
    {
        Hub._sc_energieRobot.E021IncrementEnergy();
        host.Hold("Switch");
    }

    /// <summary>
    /// The hero must be boarded and the aim set before Attack goes down. Attack is not released, so
    /// SubAttack is tapped while it is still held, and the scenario ends 0.22 seconds after that
    /// tap.
    /// </summary>
    private static void FireBothAttacks(Host host, int hero)
    {
        host.StartArena(hero: hero);
        host.BoardKorvan();
        host.Seconds(1.2f);
        host.PointAt(new(30, 6));
        host.Input.Press("Attack");
        host.Seconds(0.6f);
        host.Input.Tap("SubAttack");
        host.Seconds(0.22f);
    }
}
