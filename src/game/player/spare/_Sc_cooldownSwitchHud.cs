namespace Korvan.Game;

/// <summary>Shows the switch's cooldown in four segments: the first four children count, and the next four say "ready".</summary>
public sealed class _Sc_cooldownSwitchHud : Component
{
    private const int Segments = 4;

    public int numberOfSteps = Segments;

    public IEnumerator<Wait> cooldownSteps(float totalCoolDown)
    {
        for (var step = 0; step < Segments; step++)
        {
            ShowOnly(first: 0, count: step);
            yield return Wait.Seconds(totalCoolDown / numberOfSteps);
        }
        ShowOnly(first: Segments, count: Segments);
    }

    protected override void OnStart() => ShowOnly(first: 0, count: Segments);

    private void ShowOnly(int first, int count)
    {
        for (var image = 0; image < 2 * Segments; image++)
            Entity[image].Require<Image>().Enabled = image >= first && image < first + count;
    }
}
