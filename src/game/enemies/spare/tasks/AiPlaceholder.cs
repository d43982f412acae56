namespace Korvan.Game;

/// <summary>A task that only holds a place in a tree.</summary>
public abstract class AiPlaceholder : AiAction
{
    protected sealed override void Act() { }
}
