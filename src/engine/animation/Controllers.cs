namespace Korvan.Engine;

/// <summary>The common state machines. Each state plays the rig clip of its own name unless given another clip.</summary>
public static class Controllers
{
    private const float PanelSeconds = 0.15f;
    private const float ClosedPanelScale = 0.92f;

    /// <summary>A panel fades for only this share of its movement, since what lies behind shows through meanwhile.</summary>
    private const float FadeShare = 0.35f;

    /// <summary>
    /// A state per bool, following whichever is true; of several, the last listed wins, and with none it stays.
    /// The first is the default state, and waits for a running one-shot clip to finish.
    /// </summary>
    public static AnimatorController FollowBools(params string[] names)
    {
        var controller = WithStates(names).Parameter(names[0]);
        When[] onlyFirst = [When.True(names[0]), .. names[1..].Select(When.False)];
        for (var i = 1; i < names.Length; i++)
        {
            controller.Any(names[i], [When.True(names[i]), .. names[(i + 1)..].Select(When.False)]);
            controller.State(names[i]).Then(names[0], onlyFirst);
        }
        return controller;
    }

    /// <summary>Like <see cref="FollowBools"/>, but back at rest once a bool has dropped and its clip has finished.</summary>
    public static AnimatorController Pulses(string rest, params string[] names)
    {
        var controller = FollowBools([rest, .. names]);
        foreach (var name in names)
            controller.State(name).Then(rest, When.False(name));
        return controller;
    }

    /// <summary>The state whose place in the list is the int parameter's value.</summary>
    public static AnimatorController FollowInt(string parameter, params string[] states)
    {
        var controller = WithStates(states);
        for (var i = 0; i < states.Length; i++)
            controller.Any(states[i], When.Is(parameter, i));
        return controller;
    }

    /// <summary>A state per trigger, held until the next. The first is the default state.</summary>
    public static AnimatorController FollowTriggers(params string[] names)
    {
        var controller = WithStates(names);
        foreach (var name in names)
            controller.Any(name, When.Trigger(name));
        return controller;
    }

    /// <summary>One state that plays a keyed clip from each activation.</summary>
    public static AnimatorController Playing(Clip clip, string state = "play") =>
        new AnimatorController().With(state, clip);

    /// <summary>
    /// Pops and fades a panel in and out; it starts in the state "hidden", and the other two states are named as
    /// their parameters. With no <paramref name="close"/>, it closes when the bool <paramref name="open"/> drops.
    /// </summary>
    public static AnimatorController Panel(
        Entity panel,
        Action<float> alpha,
        string open = "open",
        string? close = "close",
        ParameterKind kind = ParameterKind.Bool,
        float seconds = PanelSeconds
    )
    {
        var closing = close ?? "close";
        var controller = new AnimatorController()
            .With("hidden", new Clip().Float(alpha, (0, 0)))
            .With(
                open,
                new Clip()
                    .Float(alpha, (0, 0), (seconds * FadeShare, 1))
                    .Eased(Ease.OutBack)
                    .Scale(panel, (0, ClosedPanelScale), (seconds, 1))
            )
            .With(
                closing,
                new Clip()
                    .Float(alpha, (0, 1), (seconds * (1 - FadeShare), 1), (seconds, 0))
                    .Eased(Ease.In)
                    .Scale(panel, (0, 1), (seconds, ClosedPanelScale))
            );
        When opens = new(open, kind, 1);
        When[] opening = close != null && kind == ParameterKind.Bool ? [opens, When.False(close)] : [opens];
        controller.Any(open, opening);
        if (close != null && kind == ParameterKind.Trigger)
            controller.State("hidden").To("hidden", When.Trigger(close));
        controller.State(open).To(closing, close == null ? When.False(open) : new When(close, kind, 1));
        controller.State(closing).Then("hidden");
        return controller;
    }

    private static AnimatorController WithStates(string[] names)
    {
        var controller = new AnimatorController();
        foreach (var name in names)
            controller.State(name).Plays(name);
        return controller;
    }
}
