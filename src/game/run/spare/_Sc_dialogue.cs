namespace Korvan.Game;

/// <summary>Marks the label of a dialogue line.</summary>
public sealed class _Sc_dialogue : Component
{
    public Label Text => Require<Label>();
}
