/*
 * Plays short moments of the player's moves in an empty room: a scenario starts an arena, feeds it
 * input through the host and stops while the move is under way. Energy and the killing blows are
 * given by direct calls instead of input. The extension methods on Host serve other scenarios too,
 * and PointAt and BoardKorvan reach the player through Hub, so StartArena has to come before them.
 * The single-hero scenarios share FireBothAttacks and differ only in the hero number.
 */
namespace Korvan.Tools;

/// <summary>The heroes in an empty room, played through the real input actions.</summary>
public static class PlayerScenarios
{
    /// <summary>A little longer than an action must be held to be confirmed.</summary>
    private const float HoldSeconds = 0.3f;

    /// <summary>
    /// Read afresh at each use and never kept, so a scenario works with the instance that is
    /// current after its own StartArena.
    /// </summary>
    private static Sc_Cerveau Hub => Sc_Cerveau.instance;

    [Scenario("pilot-firing")]
    public static void PilotFiring(Host host)
    {
        host.StartArena();
        host.Walk(new(0, -1));
        host.PointAt(new(30, 4));
        host.Input.Press("Attack");
        host.Seconds(0.7f);
        // Attack is still held here. Waiting for a volley on the frame just before this one ends
        // the scenario at the same point of the firing cycle each time, which a fixed time alone
        // would not ensure.
        host.Until(() => Hub.sc_fire.LastVolleyFrame == Time.Frame - 1);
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
        host.Seconds(0.7f);
    }

    [Scenario("pilot-death")]
    public static void PilotDeath(Host host)
    {
        host.StartArena();
        // No frame is run between the blows, so the 1.1 seconds below count from the moment of
        // death.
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
        // Lets the game run on the released action before the caller sends its next input.
        host.Frames();
    }

    /// <summary>Fills the gauge and switches.</summary>
    public static void BoardKorvan(this Host host)
    {
        Hub._sc_energieRobot.E021IncrementEnergy();
        host.Hold("Switch");
    }

    private static void FireBothAttacks(Host host, int hero)
    {
        host.StartArena(hero: hero);
        host.BoardKorvan();
        host.Seconds(1.2f);
        // Aims only now because PointAt measures from the gun's position at the moment of the
        // call, and boarding comes first.
        host.PointAt(new(30, 6));
        host.Input.Press("Attack");
        host.Seconds(0.6f);
        // Attack was pressed and not released, so the second attack is tapped while the first is
        // still held.
        host.Input.Tap("SubAttack");
        host.Seconds(0.22f);
    }
}
