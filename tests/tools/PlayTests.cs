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
}
