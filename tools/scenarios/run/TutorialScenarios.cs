/*
 * Reaches points of the tutorial by having a bot play until a condition holds, and points of the
 * speeches by reading a few lines. Reach starts a tutorial run and hands PlayUntil the test that a
 * named objective is the current one; some scenarios then move the player to a nearby object.
 * Opening and Tell both end in ReadOn, which taps through the text. A stuck bot ends in a
 * TimeoutException that carries its situation.
 */
namespace Korvan.Tools;

/// <summary>Moments of the tutorial, reached by letting the bot play it, and of the three speeches.</summary>
public static class TutorialScenarios
{
    /// <summary>
    /// In seconds of real time, not game time, since it is added to Time.RealNow.
    /// </summary>
    private const float Patience = 400;

    private static OnBoardingObjectiveData? Current => _Sc_onBoardingObjectiveHud.instance.currentObjectiveData;

    /// <summary>Lets the bot play until a condition holds, and fails with its situation when that takes too long.</summary>
    public static void PlayUntil(Host host, Func<bool> condition, InputDevice device = InputDevice.Keyboard)
    {
        var bot = new Bot(host, new() { Device = device });
        // The condition is tested before each act, so the bot does nothing if it already holds.
        // Started at a real time of 1000, the loop throws at the first check after 1400.
        for (float deadline = Time.RealNow + Patience; !condition(); bot.Act())
            if (Time.RealNow > deadline)
                throw new TimeoutException(bot.Situation);
        bot.Rest();
    }

    [Scenario("tutorial")]
    public static void Targets(Host host) => Reach(host, "Targets");

    [Scenario("tutorial-dialogue")]
    public static void Dialogue(Host host)
    {
        host.StartRun(tutorial: true);
        host.Seconds(2);
    }

    [Scenario("tutorial-dash")]
    public static void Dash(Host host) => Reach(host, "Dash");

    [Scenario("tutorial-gun")]
    public static void Gun(Host host) => Reach(host, "Gun");

    [Scenario("tutorial-barricade")]
    public static void Barricade(Host host)
    {
        Reach(host, "Barricade");
        host.MovePlayer(Scene.Find<GrenadeCatcher>()!.Position - new Vector2(22, 0));
        host.Seconds(1);
    }

    [Scenario("tutorial-wreck")]
    public static void Wreck(Host host) => Reach(host, "Energy");

    [Scenario("tutorial-board")]
    public static void Board(Host host) => Reach(host, "Board");

    [Scenario("tutorial-chip")]
    public static void Chip(Host host) => Reach(host, "Equip");

    [Scenario("tutorial-tip")]
    public static void Tip(Host host)
    {
        Reach(host, "Portal");
        host.MovePlayer(Scene.Find<_Sc_tutorialBoxTrigger>()!.Position - new Vector2(0, 4));
        host.Seconds(2);
    }

    [Scenario("tutorial-waking")]
    public static void Waking(Host host)
    {
        host.StartRun(tutorial: true);
        // Single throws unless exactly one zone has obtainKorvan set. The zone is found before
        // play starts and then watched until canApply turns false.
        var scene = Scene.All<_Sc_ObtainGun>().Single(zone => zone.obtainKorvan);
        PlayUntil(host, () => !scene.canApply);
        host.Seconds(3);
    }

    [Scenario("speech")]
    public static void Opening(Host host)
    {
        host.LoadBiome(tutorial: true);
        host.Until(() => _Sc_IntroSpeech.Exists && _Sc_IntroSpeech.instance.canUseSpeech);
        ReadOn(host, lines: 3);
    }

    [Scenario("speech-transition")]
    public static void Transition(Host host) => Tell(host, _Sc_IntroSpeech.BiomeTransition);

    [Scenario("speech-ending")]
    public static void Ending(Host host) => Tell(host, _Sc_IntroSpeech.EndGame);

    private static void Reach(Host host, string objective)
    {
        host.StartRun(tutorial: true);
        // Stops when the objective becomes the current one, so it is still to be done.
        PlayUntil(host, () => Current == Objectives.Of(objective));
        host.Seconds(2);
    }

    private static void Tell(Host host, int speech)
    {
        host.StartRun();
        _Sc_roundManager.instance.StartSpeech(speech);
        ReadOn(host, lines: 3);
    }

    private static void ReadOn(Host host, int lines)
    {
        for (int i = 0; i < lines; i++)
        {
            host.Seconds(1);
            // The second before this gives the line time to start typing; without it, IsTyping
            // could still be false from the line before. Space is then tapped only on a finished
            // line.
            host.Until(() => !_Sc_IntroSpeech.instance.textSpeech.Require<Typewriter>().IsTyping);
            host.Input.Tap(Key.Space);
        }
        host.Seconds(3);
    }
}
