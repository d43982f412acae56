/*
 * Keeps the colliders' outlines, the grid, the solver and the trigger search in step with each
 * other. Colliders note themselves as stale; Refresh later retraces and refiles them, and lists in
 * changed those that differ since the last step. That list feeds both the solver and the trigger
 * search, so only Step empties it, once both have run. The matrix array is shared with both passes
 * and must be edited in place.
 */
using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>One game's bodies and colliders. A step accelerates, solves, finds the trigger contacts and delivers them.</summary>
internal sealed partial class PhysicsService : Service
{
    private readonly ColliderGrid grid = new();
    private readonly TriggerPass triggers;
    private readonly Solver solver;
    private readonly List<Body> bodies = [];

    /// <summary>Colliders whose outline is out of date.</summary>
    private readonly List<Collider> stale = [];

    /// <summary>Colliders that are not as they were at the last step.</summary>
    private readonly List<Collider> changed = [];

    /// <summary>Colliders that were switched on or teleported in this frame.</summary>
    private readonly List<Collider> placed = [];

    private int lastSerial;
    private bool matrixChanged;
    private bool hasNewSolids;

    public PhysicsService()
    {
        Array.Fill(Matrix, LayerMask.All);
        triggers = new TriggerPass(grid, Matrix);
        solver = new Solver(Matrix);
    }

    public LayerMask[] Matrix { get; } = new LayerMask[LayerMask.LayerCount];

    public void SetLayersMeet(int a, int b, bool meet)
    {
        Matrix[a] = meet ? Matrix[a] | LayerMask.Of(b) : Matrix[a] & ~LayerMask.Of(b);
        Matrix[b] = meet ? Matrix[b] | LayerMask.Of(a) : Matrix[b] & ~LayerMask.Of(a);
        // Until a first serial is given out, there is no collider to look at again.
        matrixChanged = lastSerial > 0;
    }

    public int NextSerial() => ++lastSerial;

    public void NoteStale(Collider collider) => stale.Add(collider);

    public void NoteNewSolid() => hasNewSolids = true;

    public void NotePlaced(Collider collider) => placed.Add(collider);

    public void Withdraw(Collider collider)
    {
        grid.Remove(collider);
        solver.Forget(collider);
        triggers.EndContactsOf(collider);
    }

    public void Add(Body body)
    {
        body.Index = bodies.Count;
        bodies.Add(body);
    }

    public void Remove(Body body)
    {
        // The last body fills the gap, so nothing shifts. The index becomes -1 only at the end,
        // which also holds when the body is itself the last.
        Body last = bodies[body.Index] = bodies[^1];
        last.Index = body.Index;
        bodies.RemoveAt(bodies.Count - 1);
        body.Index = -1;
    }

    protected internal override void Step()
    {
        if (matrixChanged)
            InvalidateAll();
        MirrorSolids();
        foreach (Body body in bodies)
            body.Accelerate(Time.FixedStep);
        solver.Step(Time.FixedStep);
        Refresh();
        triggers.Find(CollectionsMarshal.AsSpan(changed));
        // Emptied before delivery, so that colliders added in its course stay listed for the next
        // step.
        changed.Clear();
        triggers.Deliver();
    }

    protected internal override void AfterSteps()
    {
        // A body that has just become solid must not drift through a wall while it waits for its first step.
        if (hasNewSolids)
            MirrorSolids();
        float seconds = Time.Delta,
            share = Time.StepFraction;
        foreach (Body body in bodies)
            body.Glide(seconds, share);
    }

    protected internal override void EndFrame()
    {
        // A collider may be listed twice; the second call does nothing, as its sweep start is
        // already set.
        foreach (Collider collider in placed)
            collider.StartSweepHere();
        placed.Clear();
        grid.ForgetSearches();
    }

    private void Refresh()
    {
        if (stale.Count == 0)
            return;
        // With a step of 0.02 s, a frame of 0.01 s and a scale of 1, a move of more than 10.8
        // units counts as a teleport.
        float longestTravel = Physics.TopSpeed * (Time.FixedStep + Time.RealDelta * MathF.Max(Time.Scale, 1));
        // A collider that has teleported notes itself as stale again during this loop, so the list
        // can grow and is walked by index.
        for (int i = 0; i < stale.Count; i++)
            if (stale[i].Refresh(grid, longestTravel))
                changed.Add(stale[i]);
        stale.Clear();
    }

    private void MirrorSolids()
    {
        Refresh();
        hasNewSolids = false;
        foreach (Collider collider in changed)
            if (!collider.IsTrigger || collider.Solid != null)
                solver.Mirror(collider);
    }

    private void InvalidateAll()
    {
        matrixChanged = false;
        // Invalidating puts the colliders through the next Refresh, and so into changed, to be
        // judged by the new matrix.
        foreach (Collider collider in grid.Near(new(new(float.MinValue), new(float.MaxValue)), LayerMask.All))
            collider.Invalidate();
    }
}
