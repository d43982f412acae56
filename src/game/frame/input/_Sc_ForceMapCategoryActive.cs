namespace Korvan.Game;

/// <summary>Keeps some categories of bindings on, whatever a menu switches off.</summary>
public sealed class _Sc_ForceMapCategoryActive : Component
{
    public List<string> maps = [];

    private bool canRun;

    protected override void OnCreated() =>
        RunAfter(
            1,
            () =>
            {
                Log.Info("setMap GO");
                canRun = true;
            }
        );

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        foreach (var category in maps)
            Input.EnableMap(category);
    }
}
