namespace Korvan.Content;

/// <summary>Makes a beaten boss writhe, and throws its pieces out of the blast in which it goes.</summary>
public sealed class BossDemise(_Sc_deathType death) : Component
{
    private List<Rig> bodies = [];
    private Rig? dying;

    /// <summary>The largest of the boss's bodies that is on show, if any is.</summary>
    public Rig? Figure
    {
        get
        {
            Rig? largest = null;
            foreach (var body in bodies)
            {
                if (body.Renderer.IsRunning && body.LocalBounds.Height > (largest?.LocalBounds.Height ?? 0))
                    largest = body;
            }
            return largest;
        }
    }

    protected override void OnCreated() =>
        bodies = Entity[EnemyLayout.Skeleton].GetAllInChildren<Rig>(includeInactive: true);

    protected override void OnLateFrame()
    {
        if (!death.alreadyDead)
            return;
        var figure = Figure;
        if (figure == null && dying is { Track.Clip.Move: Move.Agony })
            EnemyPresence.LeaveRemains(BossPools.Remains, dying);
        else if (figure != null && figure.Track.Clip?.Move is not (Move.Agony or Move.Death))
            figure.Play("agony");
        dying = figure;
    }

    protected override void OnDeactivated() => dying = null;
}
