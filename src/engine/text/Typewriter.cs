namespace Korvan.Engine;

/// <summary>Reveals its object's label letter by letter, afresh whenever the text is set.</summary>
public sealed class Typewriter : Component
{
    private const string Stops = ".!?…。！？";
    private const string Pauses = ",;:、，";

    private Label? label;
    private float owed;

    /// <summary>Raised once the whole text shows, also after <see cref="Skip"/>.</summary>
    public event Action? Finished;

    /// <summary>Raised in each frame that reveals something, for a voice or a click.</summary>
    public event Action? Typed;

    public float LettersPerSecond { get; set; } = 50;

    /// <summary>Whether typing goes on while the game is frozen.</summary>
    public bool RealTime { get; set; } = true;

    public bool IsTyping { get; private set; }

    /// <summary>Types the present text again from its start.</summary>
    public void Restart()
    {
        if (label == null || !Enabled)
            return;

        label.VisibleCharacters = 0;
        owed = 0;
        IsTyping = true;
    }

    /// <summary>Shows the rest of the text at once.</summary>
    public void Skip()
    {
        if (!IsTyping)
            return;

        IsTyping = false;
        label!.VisibleCharacters = int.MaxValue;
        Finished?.Invoke();
    }

    protected override void OnCreated()
    {
        label = Entity.Get<Label>() ?? throw new InvalidOperationException("A typewriter needs a label.");
        label.TextSet += Restart;
        if (label.Text.Length > 0)
            Restart();
    }

    protected override void OnFrame()
    {
        if (!IsTyping)
            return;

        var before = label!.VisibleCharacters;
        owed += LettersPerSecond * (RealTime ? Time.RealDelta : Time.Delta);
        while (owed >= 1 && label.VisibleCharacters < label.CharacterCount)
            owed -= Beats(label.CharacterAt(label.VisibleCharacters++));

        if (label.VisibleCharacters > before)
            Typed?.Invoke();
        if (label.VisibleCharacters >= label.CharacterCount)
            Skip();
    }

    /// <summary>How many letters' time a character takes: the voice rests at punctuation.</summary>
    private static float Beats(char character) =>
        Stops.Contains(character) ? 8
        : Pauses.Contains(character) ? 4
        : 1;
}
