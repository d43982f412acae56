namespace Korvan.Tests;

/// <summary>A component that writes the hooks it hears into a shared journal.</summary>
internal sealed class HookProbe(string label, List<string> journal, int order = 0) : Component
{
    public Action? WhenCreated { get; init; }

    public Action? EachFrame { get; set; }

    protected internal override int Order => order;

    protected override void OnCreated()
    {
        Note("created");
        WhenCreated?.Invoke();
    }

    protected override void OnEnabled() => Note("enabled");

    protected override void OnStart() => Note("start");

    protected override void OnFrame()
    {
        Note("frame");
        EachFrame?.Invoke();
    }

    protected override void OnDisabled() => Note("disabled");

    protected override void OnDestroyed() => Note("destroyed");

    private void Note(string hook) => journal.Add($"{label} {hook}");
}
