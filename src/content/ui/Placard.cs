namespace Korvan.Content;

/// <summary>Marks a card or a speech bubble in the world, to which lesser labels give way.</summary>
public sealed class Placard : UiComponent;
