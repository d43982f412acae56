/*
 * Leaves the results of a finished run by Next, PlayAgain or BackToMenu and checks that the
 * backdrop holds as long as there is something to cover. The waits end either at the awaited
 * moment or as soon as the backdrop gives way, so the assertion after them tells which came first.
 */
namespace Korvan.Tests;

/// <summary>The view behind a run's results.</summary>
public sealed class ResultsBackdropTests
{
    [Fact]
    public void ItStaysFromTheEndScreenToTheRewardsAndLeavesWithTheNextRun()
    {
        using var host = new Host();
        ProgressionScenarios.EndOfRun(host);
        var backdrop = Scene.All<ResultsBackdrop>().Single().Night;

        MenuFin.instance.Next();
        host.Until(() => Pause.instance.inReward || !backdrop.Active, 5);
        Assert.True(backdrop.Active);

        host.Until(() => _Sc_menuReward.instance.restartButton.Enabled, 60);
        _Sc_menuReward.instance.PlayAgain();
        host.Seconds(3);
        // Looks the backdrop up again, so the check applies to the one in the scene once the next
        // run has begun.
        Assert.False(Scene.All<ResultsBackdrop>().Single().Night.Active);
    }

    [Fact]
    public void ItCoversTheLayingOutOfARunThatIsPlayedAgain()
    {
        using var host = new Host();
        ProgressionScenarios.EndOfRun(host);
        var backdrop = Scene.All<ResultsBackdrop>().Single().Night;

        MenuFin.instance.PlayAgain();
        host.Until(() => _Sc_roundManager.instance.spawning || !backdrop.Active);
        Assert.True(backdrop.Active);
        host.Seconds(1);
        Assert.False(backdrop.Active);
    }

    [Fact]
    public void ItStaysUntilTheLoadingScreenHasCoveredIt()
    {
        using var host = new Host();
        ProgressionScenarios.EndOfRun(host);
        var night = Scene.All<ResultsBackdrop>().Single().Night.Require<UiGroup>();

        MenuFin.instance.BackToMenu();
        host.Until(() => SceneLoader.instance.m_CanvasGroup.Alpha >= 1 || night.Alpha < 1);
        Assert.Equal(1, night.Alpha);
    }
}
