namespace Korvan.Game;

/// <summary>Runs a component's fades, one to a source: two opposite ones would cancel each other for ever.</summary>
internal sealed class SourceFades(Component owner)
{
    private readonly Dictionary<SoundSource, Sequence> running = [];

    public void Start(SoundSource source, IEnumerator<Wait> fade)
    {
        Stop(source);
        running[source] = owner.Run(fade);
    }

    public void Stop(SoundSource source) => running.GetValueOrDefault(source).Stop();
}
