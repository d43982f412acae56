namespace Korvan.Engine;

/// <summary>What one camera sees in one frame, in the three stages that it is drawn in.</summary>
public sealed class CameraPass
{
    /// <summary>Room enough that the list does not grow, by a large allocation, in the middle of a fight.</summary>
    private const int BusyFightQuads = 4096;

    public Camera Camera { get; internal set; } = null!;

    /// <summary>The floor and walls.</summary>
    public DrawList Lit { get; } = new();

    /// <summary>Added to <see cref="Ambient"/> to make the light buffer, which multiplies what is lit.</summary>
    public DrawList Lights { get; } = new();

    /// <summary>Everything over the floor and walls.</summary>
    public DrawList Unlit { get; } = new(BusyFightQuads);

    /// <summary>The part of <see cref="Unlit"/> with the heads of enemy shots, without their glows and tails.</summary>
    internal Range Alerts { get; set; }

    public Color Ambient { get; internal set; }

    public PostEffects? Post { get; internal set; }

    public List<DistortionRing> Rings { get; } = [];

    /// <summary>How far the camera moved since the frame before.</summary>
    public Vector2 Motion => Camera.Motion;

    public bool NeedsLighting => Lit.Count > 0 && (Lights.Count > 0 || Ambient != AmbientLight.Neutral);

    /// <summary>The renderers in view that have yet to add themselves to <see cref="Lit"/> or <see cref="Lights"/>.</summary>
    internal List<DrawOrder> Ground { get; } = [];

    /// <summary>The renderers in view that have yet to add themselves to <see cref="Unlit"/>.</summary>
    internal List<DrawOrder> AboveGround { get; } = [];

    /// <summary>Adds what was drawn from <paramref name="first"/> on to <see cref="Alerts"/>.</summary>
    internal void NoteAlert(int first) => Alerts = (Alerts.End.Value == 0 ? first : Alerts.Start)..Unlit.Count;

    internal void TakeIfSeen(Renderer renderer)
    {
        if (!Camera.Shows(renderer.Entity) || !renderer.Bounds.Overlaps(Lit.View))
            return;
        var entry = new DrawOrder(renderer);
        (entry.Layer <= SortingLayer.Light ? Ground : AboveGround).Add(entry);
    }
}
