namespace Korvan.Content;

/// <summary>The first step of a boss's attack or change of phase. It names it for tools and tests, which may also ask for it.</summary>
public sealed class AttackMark(string name) : AiAction
{
    public string Name { get; } = name;

    /// <summary>The attacks among which this one is drawn, itself included.</summary>
    public IReadOnlyList<AttackMark> Peers { get; set; } = [];

    /// <summary>The frame in which it last began, or 0.</summary>
    public int LastFrame { get; private set; }

    /// <summary>The next draw among its peers gives this one.</summary>
    public bool IsDemanded { get; set; }

    protected override void Act() => (LastFrame, IsDemanded) = (Time.Frame, false);
}
