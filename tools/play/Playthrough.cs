/*
 * Runs one game from the first scene to a report. The static Play owns the host for the whole
 * game, and the private one starts the game, loops in PlayToTheEnd and turns whatever happened
 * into a PlayReport. The loop judges the state, then lets the bot act and the monkey meddle.
 * Meanwhile AfterFrame, hooked to the host's ticks, keeps the ledger and the album up to date,
 * also during the frames that pass inside those calls.
 */
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;

namespace Korvan.Tools;

/// <summary>One game played by the bot: starts it, keeps its figures, and judges when and how it is over.</summary>
public sealed class Playthrough
{
    /// <summary>This long without a new room, a kill or a wounded enemy is being stuck.</summary>
    private const float Patience = 150;
    /// <summary>
    /// In game seconds and for each run: two runs may take six hours together.
    /// </summary>
    private const float LongestGame = 3 * 3600;

    private readonly PlayOptions options;
    private readonly Host host;
    private readonly Album? album;
    private readonly Bot bot;
    private readonly Monkey? monkey;
    private readonly Ledger ledger;
    /// <summary>
    /// What HasStalled saw when something last changed; lastProgress is the time of that.
    /// </summary>
    private (int, int, int, object?) progress;
    private float lastProgress;

    private Playthrough(PlayOptions options, Host host, Album? album)
    {
        (this.options, this.host, this.album) = (options, host, album);
        bot = new(host, options);
        monkey = options.Monkey ? new(host, options.Seed) : null;
        ledger = new(bot);
    }

    private static bool IsAtEndScreen =>
        Pause.Exists && Pause.instance is { inAMenu: true, pauseState: Pause.PauseMode.fin };

    /// <summary>The credits count as a menu themselves, so under them each screen is asked.</summary>
    private static bool HasHiddenMenu =>
        Pause.Exists
        && (
            Scene.Find<_Sc_creditsScreen>() is { inCredits: true }
                ? PauseMenu.instance.IsOpen
                    || MenuPassif.instance.init
                    || PersoRecapScreen.instance.canBeClose
                    || !FullMapMenu.instance.canBeOpen
                    || Pause.instance.inGameOver
                : _Sc_IntroSpeech.instance.canUseSpeech && Pause.instance.inAMenu
        );

    public static PlayReport Play(PlayOptions options, Album? album = null)
    {
        // The host must outlive the report, whose hash reads the scene. The album belongs to the
        // caller and is not disposed here.
        using var host = new Host(options.Seed, options.DataFolder) { FailsOnWarnings = true };
        options.Watch?.Invoke(host);
        return new Playthrough(options, host, album).Play();
    }

    private PlayReport Play()
    {
        var clock = Stopwatch.StartNew();
        List<string> errors = [];
        Outcome outcome;
        // Hooked before Start, so that the frames of the first load are watched too.
        host.Ticked += AfterFrame;
        try
        {
            Start();
            outcome = PlayToTheEnd();
        }
        catch (Exception error)
        {
            // A failure still yields a full report, with the figures up to that point. An
            // InvalidOperationException gives its message alone, and others their stack as well.
            outcome = Outcome.Error;
            errors.AddRange([
                error is InvalidOperationException ? error.Message : error.ToString(),
                .. host.TakeErrors(),
            ]);
        }
        album?.Take(options.Seed);
        return new(
            options.Seed,
            options.Hero,
            outcome,
            ledger.Biome,
            bot.RoomsEntered,
            ledger.Kills,
            bot.SawCredits,
            (int)Time.RealNow,
            Math.Round(clock.Elapsed.TotalSeconds, 1),
            errors,
            Hash(),
            outcome is Outcome.Stuck or Outcome.Error ? bot.Situation : bot.Place,
            ledger.Biomes
        );
    }

    /// <summary>
    /// The tutorial flag can be set only once the save data exists, and it is saved before the
    /// bot's first act.
    /// </summary>
    private void Start()
    {
        Scenes.LoadNow(Scenes.Names[0]);
        host.Until(() => _Sc_DataToSave.Exists);
        host.Frames();
        _Sc_DataToSave.instance.hasDoneTutorial = !options.Tutorial;
        _Sc_DataToSave.instance.Save();
    }

    private Outcome PlayToTheEnd()
    {
        for (int run = 1; ; )
        {
            if (IsAtEndScreen)
            {
                // Read while the end screen still stands, before anything is done to leave it.
                var outcome = Sc_Cerveau.instance._sc_piloteHealth.isDead ? Outcome.Died : Outcome.Won;
                ledger.IsOpen = false;
                if (!LeaveEndScreen(run))
                    return Outcome.Stuck;
                // Only the last run's outcome is returned. With two runs, the first end screen
                // leads on and the second returns; the new run starts with its full patience.
                if (run++ >= options.Runs)
                    return outcome;
                (ledger.IsOpen, lastProgress) = (true, Time.RealNow);
            }
            // Without a limit this comparison with null is false, and the game goes on.
            if (ledger.Biome >= options.Biomes)
                return Outcome.Won;
            if (HasStalled())
                return Outcome.Stuck;
            bot.Act();
            // If the act led to the end screen, the monkey must wait, or it could leave before the
            // outcome is read.
            if (!IsAtEndScreen)
                monkey?.Meddle();
        }
    }

    private bool LeaveEndScreen(int run)
    {
        if (monkey != null)
        {
            monkey.Meddle();

            // A way out that it has taken needs this long to lead anywhere.
            host.Seconds(2);
        }
        return !IsAtEndScreen || bot.LeaveEndScreen(run);
    }

    /// <summary>
    /// Not a mere question: it also notes progress. With the last progress at 100 seconds the bot
    /// is stuck after 250; at 10,700 in a single run, the limit of 10,800 comes first. Objectives
    /// are compared by reference.
    /// </summary>
    private bool HasStalled()
    {
        var now = (
            bot.RoomsEntered,
            ledger.Kills,
            bot.Wounds,
            _Sc_onBoardingObjectiveHud.Exists
                ? _Sc_onBoardingObjectiveHud.instance.currentObjectiveData
                : null as object
        );
        if (now != progress)
            (progress, lastProgress) = (now, Time.RealNow);
        return Time.RealNow > MathF.Min(lastProgress + Patience, LongestGame * options.Runs);
    }

    private void AfterFrame()
    {
        if (HasHiddenMenu)
            Log.Error($"The menu {Pause.instance.pauseState} is open under a story or the credits.");
        // Comes before the refill, so the ledger sees the hearts as the frame left them.
        ledger.Update();
        if (
            options.Immortal
            && Sc_Cerveau.Exists
            && Sc_Cerveau.instance._sc_piloteHealth is var health
            && health.CurrentHealth < health.maxhealth
        )
            health.InstantHealCharacter(health.maxhealth - health.CurrentHealth);
        album?.TakeIfDue(options.Seed);
    }

    /// <summary>
    /// Call it once, at the very end: it draws a number from the game's rules, so that games whose
    /// dice have parted differ even if all else agrees. The first 8 bytes make 16 hex digits.
    /// </summary>
    private string Hash()
    {
        var state =
            $"{Time.Frame} {ledger.Kills} {bot.LastPosition} {Scene.EntityCount} {Rng.Rules.Range(0, int.MaxValue)}";
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(state)), 0, 8);
    }
}
