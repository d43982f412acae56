namespace Korvan.Game;

/// <summary>Drives the rock out of which the pilot steps at the start of a biome.</summary>
public sealed class _sc_SpawnRockAnimState : Component
{
    public const float SpawnSeconds = 1.367f;

    private const int Idle = 0;
    private const int Spawn = 1;

    /// <summary>The first child widens along <see cref="curve"/>, up to <see cref="originalSize"/>.</summary>
    public bool canGrow;
    public CurvePlayback? curve;
    public Vector2 originalSize = Vector2.One;

    private bool canrun;

    /// <summary>Shows the rock and plays its spawn.</summary>
    public void Rise()
    {
        Require<Animator>().Enabled = true;
        setState(Spawn);
        Require<Renderer>().Enabled = true;
    }

    public void setState(int state)
    {
        bool spawn = state == Spawn;
        var mesh = Require<Renderer>();
        (mesh.SortingLayer, mesh.SortingOrder) = spawn ? (SortingLayer.Foreground, 30) : (SortingLayer.Background, 20);
        Require<Animator>().SetBool("idle", !spawn);
        Require<Animator>().SetBool("spawn", spawn);
        if (!spawn)
            return;
        canrun = true;
        Effects.Play(EffectTags.PlayerSpawnFxUp, Entity[1].Position);
        RunAfter(SpawnSeconds, () => setState(Idle));
    }

    public void desactivate()
    {
        Entity[0].LocalScale = Vector2.Zero;
        Require<Renderer>().Enabled = false;
        setState(Idle);
    }

    protected override void OnFrame()
    {
        if (!canGrow || !canrun || curve == null)
            return;
        canrun = curve.Advance();
        if (canrun)
            Entity[0].LocalScale = originalSize with { X = originalSize.X * curve.Value };
    }
}
