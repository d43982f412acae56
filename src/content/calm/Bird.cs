namespace Korvan.Content;

/// <summary>One of a <see cref="Flock"/>: it glides down to its place, hops about on the floor, and flies off.</summary>
public sealed class Bird(RandomSource random) : Renderer
{
    private const float Size = 1.05f;
    private const float ComingSeconds = 1.2f;
    private const float LeavingSeconds = 2.2f;

    /// <summary>Faster than a hero on foot.</summary>
    private const float LeavingSpeed = 34;

    /// <summary>How near the hero's figure it may be seen, and over what distance it fades before.</summary>
    private const float Berth = 2;
    private const float Fading = 3;

    /// <summary>How steeply it comes and goes.</summary>
    private const float Climb = 9;

    /// <summary>From how far off it comes.</summary>
    private static readonly Vector2 Approach = new(24, 6);

    private readonly float phase = random.Range(0f, 10f);
    private Sprite[] looks = [];
    private State state;
    private Vector2 place;
    private Vector2 heading;
    private float since;
    private float height;
    private float startHeight;

    private enum State
    {
        Away,
        Coming,
        Resting,
        Leaving,
    }

    public bool IsAway => state == State.Away;

    public bool IsResting => state == State.Resting;

    /// <summary>At rest or about to be.</summary>
    public bool IsHere => state is State.Coming or State.Resting;

    /// <summary>It never crosses the hero: its wings would pass for arms.</summary>
    private float Alpha
    {
        get
        {
            if (!Sc_Cerveau.Exists)
                return Calm.Share;
            var place = Entity.Position + height * Maths.Up;
            float distance = (Sight.Hero.Clamp(place) - place).Length();
            return Calm.Share * Maths.Clamp01((distance - Berth) / Fading);
        }
    }

    public override Rect Bounds =>
        IsAway || Calm.Share <= 0 ? default : Rect.Around(Entity.Position + height * Maths.Up, new Vector2(9));

    /// <param name="delay">In seconds.</param>
    public void ComeTo(Vector2 place, Vector2 hero, BiomeKit kit, float delay)
    {
        looks = [kit["bird#rest"], kit["bird#up"], kit["bird#down"]];
        heading = Approach * new Vector2(place.X < hero.X ? -1 : 1, random.Range(-1f, 1f));
        (this.place, state, since) = (place, State.Coming, -delay);
        Follow();
    }

    public void FlyFrom(Vector2 danger)
    {
        var away = (Entity.Position - danger).Normalized();
        heading = (away + new Vector2(MathF.Sign(away.X), 0) + 0.5f * random.InDisc()).Normalized();
        (place, startHeight) = (Entity.Position, height);
        (state, since) = (State.Leaving, -0.01f * (place - danger).Length());
    }

    public override void Draw(DrawList list)
    {
        float flap = MathF.Sin(34 * Time.Now + 9 * phase);
        bool glides = state == State.Coming && since > 0.6f * ComingSeconds;
        var look = looks[
            IsResting || (state == State.Leaving && since <= 0) ? 0
            : flap > 0 || glides ? 1
            : 2
        ];
        // On the floor it looks about and hops.
        float turn =
            IsResting ? MathF.Sin(0.9f * Time.Now + phase)
            : state == State.Coming ? -heading.X
            : heading.X;
        float hop = IsResting ? 0.5f * MathF.Max(0, MathF.Sin(5 * Time.Now + phase) - 0.6f) : 0;
        var pose =
            Matrix3x2.CreateScale(turn < 0 ? -Size : Size, Size)
            * Matrix3x2.CreateTranslation(Entity.Position + (height + hop) * Maths.Up);
        list.Sprite(look, pose, new Paint(Color.White.WithAlpha(Alpha)));
    }

    public override void DrawShadow(DrawList list)
    {
        float nearness = 1 / (1 + 0.15f * height);
        list.Sprite(
            Art.Sprite("fx/shadow"),
            Rect.Around(Entity.Position, new Vector2(4.4f, 1.7f) * (0.5f + 0.5f * nearness)),
            DrawList.Whole,
            Matrix3x2.Identity,
            new Paint(Color.White.WithAlpha(Alpha * nearness))
        );
    }

    protected override void OnFrame()
    {
        if (state is State.Away or State.Resting)
            return;
        since += Time.Delta;
        if (state == State.Coming && since >= ComingSeconds)
            state = State.Resting;
        else if (state == State.Leaving && since >= LeavingSeconds)
            state = State.Away;
        Follow();
    }

    private void Follow()
    {
        float left = 1 - Maths.Clamp01(since / ComingSeconds);
        float gone = MathF.Max(0, since);
        (Entity.Position, height) = state switch
        {
            State.Coming => (place + heading * left * left, Climb * left),
            State.Leaving => (
                place + heading * LeavingSpeed * gone * MathF.Min(1, 0.4f + gone),
                startHeight + Climb * gone
            ),
            _ => (place, 0),
        };
    }
}
