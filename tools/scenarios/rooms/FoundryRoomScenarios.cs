/*
 * Takes the player into one of the rooms s201 to s210 and stops once its set piece is in use or on
 * show. Each scenario returns its Visit, so a caller can carry on from that state. Rooms that need
 * nothing special go through Visit.Using, while the others build a Visit, prepare keys, money or
 * chips, and then interact. That order matters, because the singletons they change belong to the
 * run that the Visit constructor starts.
 */
namespace Korvan.Tools;

/// <summary>The Ember Foundry's special rooms in use.</summary>
public static class FoundryRoomScenarios
{
    [Scenario("shift-clock")]
    public static Visit ClockRunning(Host host)
    {
        var visit = new Visit(host, "s201");
        visit.Health.godMode = true;
        visit.Use(visit.The<_Sc_interact_SalleSpe201>());
        return visit;
    }

    [Scenario("heart-wager")]
    public static Visit HeartStaked(Host host)
    {
        var visit = new Visit(host, "s202");
        var altar = visit.The<_Sc_interact_S202>();
        visit.Use(altar);
        // Use lets only a few frames pass after its press, so the launch of the fight is awaited
        // separately.
        host.Until(() => altar.combatLaunched);
        return visit;
    }

    [Scenario("key-vault")]
    public static Visit TwoKeysIn(Host host)
    {
        var visit = new Visit(host, "s203");
        // Two keys for two presses: one inside Use, the other from the Press after it.
        _Sc_KeysInventory.instance.keysNumber = 2;
        visit.Use(visit.The<_Sc_Interact_S203>());
        visit.Press();
        return visit;
    }

    [Scenario("lesson-engine")]
    public static Visit LessonBegun(Host host) => Visit.Using(host, "s204");

    [Scenario("war-anvil")]
    public static Visit HammerRaised(Host host) => Visit.Using(host, "s205");

    [Scenario("tithe-shrine")]
    public static Visit OneStepPaid(Host host)
    {
        var visit = new Visit(host, "s206");
        // Enough for three steps, though Use presses only once.
        _Sc_moneyManager.instance.crebuksCount = 3 * Balance.Prices.ShrineStep;
        visit.Use(visit.The<_Sc_s206Visual>());
        return visit;
    }

    [Scenario("magpie-hoard")]
    public static Visit MagpieAbout(Host host)
    {
        var visit = new Visit(host, "s207");
        // The pattern matches exactly one target, so an empty list keeps the wait going and
        // Require is not reached.
        host.Until(() =>
            visit.Room.enemyTargets is [var magpie] && magpie.Require<_Sc_enemySpawnSteps>().spawningIsDone
        );
        return visit;
    }

    [Scenario("muster-gong")]
    public static Visit OneWaveCleared(Host host)
    {
        var visit = Visit.Using(host, "s208");
        // Win also stops when interactS208 is no longer in combat, so the called wave is enough
        // and fightIsOver need not be set.
        visit.Win();
        return visit;
    }

    [Scenario("trade-altars")]
    public static Visit HeartGiven(Host host) => Visit.Using(host, "s209");

    [Scenario("chip-copier")]
    public static Visit ChipOnShow(Host host)
    {
        var visit = new Visit(host, "s210");
        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Common[0]);
        Sc_ChipSlots.instance.addPuceToInventory(Chips.Epic[0]);
        Sc_ChipSlots.instance.addPuceToInventory(Chips.Legendary[0]);
        visit.StandAt(visit.The<_Sc_interact_S210>());
        return visit;
    }
}
