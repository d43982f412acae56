namespace Korvan.Engine;

/// <summary>
/// A cut-out figure that plays clips. It only keeps time: the pose is worked out when it is drawn, so it is always
/// up to date and costs nothing off screen. Switched off, it freezes; its <see cref="Renderer"/> switches apart.
/// </summary>
public sealed partial class Rig : Component
{
    private const float SpinDegreesPerSecond = 14;
    private const float WheelDegreesPerSecond = 420;
    private const float FlinchSeconds = 0.16f;

    /// <summary>A hit that follows another sooner than this shows less, so that a figure under fire stays readable.</summary>
    private const float NumbSeconds = 0.7f;
    private const float NumbShare = 0.3f;

    private readonly RigTrack outgoing = new();
    private RigData? data;
    private RigSkin? look;
    private RigRenderer? renderer;
    private Dictionary<string, Color>? slotColors;
    private float clock = Rng.Visual.Range(0f, 10f);
    private float blendLeft;
    private float flinchLeft;
    private float numbLeft;
    private float hitStrength;
    private float spin;
    private float travel;

    /// <summary>Setting other data re-initialises the rig.</summary>
    public RigData? Data
    {
        get => data;
        set
        {
            data = value;
            (look, Skin) = (null, RigSkin.Default);
            Reinitialize();
        }
    }

    public bool IsValid => data != null;

    /// <summary>The clip that plays from creation, and again after re-initialising, until another is asked for.</summary>
    public string? StartClip { get; set; } = "idle";

    public RigTrack Track { get; } = new();

    public float TimeScale { get; set; } = 1;

    /// <summary>Runs on real time, for figures in menus.</summary>
    public bool RealTime { get; set; }

    public RigView View { get; set; }

    public string Skin { get; private set; } = RigSkin.Default;

    public Color Tint { get; set; } = Color.White;

    /// <summary>Scales the picture without scaling the object.</summary>
    public float Size { get; set; } = 1;

    /// <summary>Turns the picture upside down, as in a mirror, without turning the object.</summary>
    public bool FlipY { get; set; }

    /// <summary>Where the picture's anchor stands, in the object's own space.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>Turns the picture about its anchor, in degrees, without turning the object.</summary>
    public float Angle { get; set; }

    /// <summary>The component that draws it, which is added on first use.</summary>
    public RigRenderer Renderer => renderer ??= Entity.Get<RigRenderer>() ?? Entity.Add(new RigRenderer(this));

    public RigClip? FindClip(string name) => data?.FindClip(name);

    /// <summary>The clip's length in seconds, or 0 if there is none of that name.</summary>
    public float Duration(string clip) => FindClip(clip)?.Duration ?? 0;

    /// <summary>Starts a clip, blending out of the last. An unknown name is logged, and the rig idles.</summary>
    public RigTrack Play(string name, bool? loop = null, float speed = 1, float time = 0)
    {
        if (data == null)
            return Track;
        if (data.FindClip(name) is not { } clip)
        {
            Log.Warning($"The rig '{data.Sheet}' has no clip '{name}'.");
            clip = data.Clip(name, Move.Idle).FindClip(name)!;
        }

        outgoing.CopyFrom(Track);
        blendLeft = outgoing.Clip is null or { Move: Move.Death or Move.Vanish or Move.Hidden }
            ? 0
            : Moves.BlendIn(clip.Move);
        var keepsStep = outgoing.Loop && outgoing.Clip?.Move == clip.Move && clip.Move == Move.Walk;
        (Track.Clip, Track.Loop, Track.Time, Track.TimeScale) = (clip, loop ?? clip.Loop, time, speed);
        Track.Phase =
            keepsStep ? outgoing.Progress() * clip.Duration
            : Track.Loop && clip.Move is Move.Idle or Move.Hover ? clock
            : 0;
        View = clip.View ?? View;
        return Track;
    }

    /// <summary>Stops playing and shows the drawn pose.</summary>
    public void Clear()
    {
        Track.Clip = null;
        blendLeft = flinchLeft = 0;
    }

    /// <summary>Clears the track and the slot colours, then plays <see cref="StartClip"/>. The skin stays.</summary>
    public void Reinitialize()
    {
        Clear();
        ResetSlots();
        if (IsCreated && StartClip != null)
            Play(StartClip);
    }

    public bool HasSkin(string name) => data?.FindSkin(name) != null;

    /// <summary>Puts on a skin; an unknown name changes nothing and gives false.</summary>
    public bool SetSkin(string name)
    {
        if (data?.FindSkin(name) is not { } skin)
            return false;
        if (name != RigSkin.Hit)
            (look, View) = (skin, skin.View ?? View);
        else if (Skin != RigSkin.Hit)
            (flinchLeft, numbLeft, hitStrength) = (
                FlinchSeconds,
                NumbSeconds,
                float.Lerp(1, NumbShare, numbLeft / NumbSeconds)
            );
        Skin = name;
        return true;
    }

    /// <summary>Tints one part; an alpha of 0 hides it.</summary>
    public void SetSlotColor(string part, Color color) => (slotColors ??= [])[part] = color;

    public void ResetSlots() => slotColors?.Clear();

    /// <summary>Moves the rig on by some seconds, whatever its time scale.</summary>
    public void Advance(float seconds)
    {
        clock += seconds;
        Track.Time += seconds * Track.TimeScale;
        outgoing.Time += seconds * outgoing.TimeScale;
        blendLeft = Math.Max(0, blendLeft - seconds);
        flinchLeft = Math.Max(0, flinchLeft - seconds);
        numbLeft = Math.Max(0, numbLeft - seconds);
        var move =
            Track.Clip == null || Track.IsFinished && Track.Clip.Move is not (Move.WindUp or Move.Collapse)
                ? Move.Still
                : Track.Clip.Move;
        spin = (spin + seconds * SpinDegreesPerSecond * Moves.Excitement(move)) % 360;
        if (move is Move.Walk or Move.Dash)
            travel = (travel + seconds * WheelDegreesPerSecond) % 360;
    }

    protected override void OnCreated()
    {
        _ = Renderer;
        if (Track.Clip == null && StartClip != null)
            Play(StartClip);
    }

    /// <summary>A pooled figure comes back without its flash, and replays the clip that it starts with.</summary>
    protected override void OnDeactivated()
    {
        (Skin, flinchLeft, numbLeft, blendLeft) = (look?.Name ?? RigSkin.Default, 0, 0, 0);
        if (Track.Clip?.Name == StartClip)
            Track.Time = 0;
    }

    protected override void OnPose() => Advance((RealTime ? Time.RealDelta : Time.Delta) * TimeScale);
}
