/*
 * Plays bot games through Playthrough.Play and judges them by the report's outcome, hash and
 * errors, once for two runs of the same options and once for a game spoilt while it runs.
 */
namespace Korvan.Tests;

/// <summary>The bot's games.</summary>
public sealed class PlayTests
{
    [Fact]
    public void OneSeedGivesOneGame()
    {
        var options = new PlayOptions
        {
            Seed = 2,
            Biomes = 1,
            Immortal = true,
        };
        PlayReport first = Playthrough.Play(options),
            again = Playthrough.Play(options);

        Assert.True(
            first.Outcome == Outcome.Won,
            $"{first.Outcome} in {first.Where} {string.Join('\n', first.Errors)}"
        );
        Assert.Equal(first.Hash, again.Hash);
    }

    [Theory]
    [InlineData("a warning")]
    [InlineData("under a story")]
    public void AWarningOrAHiddenMenuIsAnError(string fault)
    {
        // Waits for an intro speech that can be used, then repeats its fault on each tick for as
        // long as that holds.
        void Spoil()
        {
            if (!_Sc_IntroSpeech.Exists || !_Sc_IntroSpeech.instance.canUseSpeech)
                return;
            if (fault == "a warning")
                Log.Warning(fault);
            else
                Pause.instance.inAMenu = true;
        }

        var report = Playthrough.Play(new() { Tutorial = true, Watch = host => host.Ticked += Spoil });

        Assert.Equal(Outcome.Error, report.Outcome);
        // The fault's name is also the text looked for in the first error.
        Assert.Contains(fault, report.Errors[0]);
    }
}
