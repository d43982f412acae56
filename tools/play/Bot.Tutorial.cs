/*
 * Turns the tutorial's demands into errands, each with a place to go, a condition that says
 * whether it still applies and, where walking there is not enough, some work to do. Lessons yields
 * them lazily and in a fixed order. The conditions are read when they are called, so an errand can
 * lapse after it was made.
 */
namespace Korvan.Tools;

internal sealed partial class Bot
{
    private static bool IsAsked(string objective) =>
        _Sc_onBoardingObjectiveHud.instance.currentObjectiveData == Objectives.Of(objective);

    /// <summary>What the tutorial asks for beyond fighting and picking things up.</summary>
    private IEnumerable<Errand> Lessons()
    {
        if (!InTutorial)
            yield break;
        foreach (var mark in InRoom<_Sc_TrainingMark>())
            yield return Shoot(mark, () => !mark.isDead);
        foreach (var wall in InRoom<_Sc_destroyWall>())
            yield return Bomb(wall);
        yield return HoldOnCue("Board", "Switch");
        yield return HoldOnCue("Shield", "Shield");
        // Marks, walls and cues need no room here, but the zones below are tested against its
        // floor.
        if (room == null)
            yield break;
        foreach (var zone in InRoom<_Sc_onBoardingObjectiveTrigger>())
            if (CentreOf(zone) is var place && FloorOf(room).Contains(place))
                yield return new(
                    zone,
                    "walking to the objective",
                    () => place,
                    () => IsThere(zone) && !zone.alreadyInteract
                );
    }

    /// <summary>
    /// The place is wherever the bot stands, so this errand calls for no walking.
    /// </summary>
    private Errand HoldOnCue(string objective, string action) =>
        new(objective, $"holding {action}", () => Here, () => IsAsked(objective))
        {
            Work = () =>
            {
                hands.Hold(action);
                return true;
            },
        };

    /// <summary>
    /// Throws from up to ThrowingDistance, twice the Reach, so stopping a little short of the goal
    /// does no harm. Work returns false while the wall is too far.
    /// </summary>
    private Errand Bomb(_Sc_destroyWall wall) =>
        new(wall, "bombing the barricade", () => wall.Position, () => IsThere(wall) && IsAsked("Barricade"))
        {
            Reach = ThrowingDistance / 2,
            Work = () =>
            {
                hands.Aim(wall.Position);
                if (Vector2.Distance(Here, wall.Position) > ThrowingDistance)
                    return false;
                hands.Tap("Ability");
                return true;
            },
        };

    private Errand Shoot(Component thing, Func<bool> stands) =>
        new(thing, $"shooting {thing.Entity.Name}", () => thing.Position, () => IsThere(thing) && stands())
        {
            Reach = Range,
            Work = () =>
            {
                // Allows a fifth more than Range, 31.2 for a Range of 26, but insists on a clear
                // line.
                if (Vector2.Distance(Here, thing.Position) > Range * 1.2f || !InSight(thing.Position))
                    return false;
                hands.Aim(thing.Position);
                hands.Fire(true);
                return true;
            },
        };
}
