namespace Korvan.Tests;

/// <summary>The sampler names pictures that lint does not see.</summary>
public sealed class WidgetScenarioTests
{
    [Fact]
    public void TheSamplerPlaysWithoutAnError()
    {
        using var host = new Host();
        WidgetScenarios.Spotlit(host);
    }
}
