namespace Korvan.Tools;

/// <summary>Times the logic of every frame of a playthrough, and takes stock of memory as each run begins.</summary>
internal sealed class RunWatch : Service
{
    private Effort frameStart;
    private double loadMs;

    public static bool IsFighting =>
        Sc_Cerveau.Exists
        && Time.Scale > 0
        && !SceneLoader.IsLoading
        && Sc_Cerveau.instance.lastTriggerSalleEnnmies is { enemyTargets.Count: > 0 };

    /// <summary>What survives a full collection, each time that the first biome has been built.</summary>
    public List<long> HeapMb { get; } = [];

    public List<int> Entities { get; } = [];

    /// <summary>The work of all frames behind one loading screen.</summary>
    public double LongestLoadMs { get; private set; }

    public double LongestFightFrameMs { get; private set; }

    /// <summary>Frames of fights whose logic took longer than the frame lasts.</summary>
    public int LateFightFrames { get; private set; }

    /// <summary>Those of them that would have been late even with a core to themselves.</summary>
    public int LateByOwnWork { get; private set; }

    public int GlyphsInFights { get; set; }

    protected override int Order => int.MinValue;

    public void AfterFrame()
    {
        var frame = Effort.SoFar() - frameStart;
        double elapsed = frame.WallMs;
        if (SceneLoader.IsLoading)
            loadMs += elapsed;
        else if (loadMs > 0)
            EndLoad(loadMs + elapsed);
        else if (IsFighting)
            CountFightFrame(frame);
    }

    protected override void BeginFrame() => frameStart = Effort.SoFar();

    private void CountFightFrame(Effort frame)
    {
        double frameMs = 1000.0 / App.FrameRate;
        LongestFightFrameMs = Math.Max(LongestFightFrameMs, frame.WallMs);
        if (frame.WallMs <= frameMs)
            return;
        LateFightFrames++;
        if (frame.ProcessorMs <= frameMs)
            return;
        LateByOwnWork++;
        Console.WriteLine($"{Time.RealNow, 6:F0} s: a frame of a fight took {frame}");
    }

    private void EndLoad(double ms)
    {
        LongestLoadMs = Math.Max(LongestLoadMs, ms);
        Console.WriteLine(
            $"{Time.RealNow, 6:F0} s: {Scenes.Current} {_Sc_roundManager.currentBiome} took {ms:F0} ms; {Scene.EntityCount} entities, {Environment.WorkingSet >> 20} MB resident"
        );
        loadMs = 0;
        if (Scenes.Current != SceneLoader.BiomeScene || _Sc_roundManager.currentBiome > 0)
            return;
        HeapMb.Add(GC.GetTotalMemory(forceFullCollection: true) >> 20);
        Entities.Add(Scene.EntityCount);
    }
}
