namespace Korvan.Engine;

/// <summary>The handle of a started sequence. The default handle stands for none and is safe to stop.</summary>
public readonly struct Sequence
{
    private readonly long id;

    internal Sequence(long id) => this.id = id;

    public bool IsRunning => World.Current.Sequences.IsRunning(id);

    public void Stop() => World.Current.Sequences.Stop(id);
}
