/*
 * Furnishes a clock that has to be survived for a set time, with a countdown text, steam vents and
 * a pedestal for the reward. The dial is cut into equal steps, and the same step angle places the
 * needle's anchors and turns the drawn needle. The terminal receives these parts and is then
 * linked to the fight in both directions.
 */
namespace Korvan.Content;

/// <summary>The room of the clock that is outlasted.</summary>
public static class ShiftClock
{
    private const float Seconds = 20;
    private const float Width = 11;
    private const int Eighths = _Sc_S201LdoAnimState.Eighths;
    /// <summary>
    /// Negative, so the steps run clockwise; eight steps would make it -45 degrees.
    /// </summary>
    private const float StepAngle = -360f / Eighths;

    private static readonly RigData Look = Clock();

    public static void Furnish(Room room)
    {
        var root = room.AddSetPiece("Shift clock");
        var figure = root.AddFigure(Look, Width, Palette.Saffron);
        var dial = root.AddChild("Dial", new(0, 10.8f));
        var needle = figure.DrivenBy(new _Sc_S201LdoAnimState { dial = dial });
        // The list is filled in step order, so index 0 holds step 1. Angle 90 points up: with
        // eight steps the first anchor is at 45 degrees and the last comes round to the top again.
        for (int step = 1; step <= Eighths; step++)
            needle.rotationAnchors.Add(
                dial.AddChild(new Entity("Needle anchor") { LocalAngle = 90 + step * StepAngle })
            );

        var countdown = root.AddChild("Countdown");
        // Has to be the first child, because the terminal below takes its label from countdown[0].
        countdown.AddChild("Text");
        Chests.AddCountdown(countdown);
        (countdown.LocalPosition, countdown.LocalScale) = (new(0, 19.5f), new(1.1f));

        // Kept off until the terminal, which gets it as its effect parent, needs it.
        var steam = root.AddChild("Steam").Aura(FxColor.Fire, 20).Off();
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            steam.Shifted(vent => vent.Smoke(FxColor.Dust, 4), offset: new(side * 6, 10));

        var clock = root.AddTerminal(
            new _Sc_interact_SalleSpe201
            {
                myCombatRoom = room.Fight,
                survivalTime = Seconds,
                fxParent = steam,
                S201TimerTextParent = countdown,
                s201Text = countdown[0].Require<Label>(),
                TimerAnim = countdown.Require<_Sc_chest102TimerAnimator>(),
                rewardSpawnPoint = root.AddPedestal(new(0, -9)),
                _s201LdoAnimState = needle,
                startSound = Sounds.CountdownGo,
                endSound = Sounds.AltarBlessing,
            },
            Width
        );
        (room.Fight.isS201, room.Fight._ldo201) = (true, clock);
        root.AddSign(
            new(0, -15),
            "signShiftClock",
            ["hourglass", "rooms/fight"],
            ["rooms/gift"],
            () => clock.canInteract
        );
    }

    private static RigData Clock()
    {
        var look = SetPieces
            .Look("shift-clock")
            .Clip(Lamps.Resting("idleOff", 0, Eighths))
            .Clip(Lamps.Resting("idleOn", Eighths, Eighths));
        // Each clip starts the needle where the one before left it, so there is no jump. It
        // overshoots by 8 degrees and settles: with eight steps, step 2 goes from -45 to -98 and
        // back to -90.
        for (int step = 1; step <= Eighths; step++)
            look.Clip(
                Lamps
                    .Lighting($"eighth{step}", step, Eighths, 0.4f)
                    .Turn("needle", (0, (step - 1) * StepAngle), (0.3f, step * StepAngle - 8), (0.6f, step * StepAngle))
                    .Turn("bell", (0, 0), (0.25f, 14), (0.6f, -10), (1, 0))
            );
        return look;
    }
}
