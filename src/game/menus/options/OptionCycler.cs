namespace Korvan.Game;

/// <summary>A row of the settings whose value goes round with left and right.</summary>
public abstract class OptionCycler : Selectable
{
    protected int currentOptionSelected;

    protected static _Sc_OptionsToSave Options => _Sc_OptionsToSave.instance;

    protected abstract void Turn(bool next);

    /// <summary>Moves the index one step, wrapping at both ends.</summary>
    protected void Cycle(bool next, int count) =>
        currentOptionSelected = (currentOptionSelected + (next ? 1 : count - 1)) % count;

    protected override Selectable? FindNeighbour(MoveDirection direction)
    {
        if (direction is MoveDirection.Left or MoveDirection.Right && _Sc_OptionsToSave.Exists)
            Turn(next: direction == MoveDirection.Right);
        return base.FindNeighbour(direction);
    }
}
