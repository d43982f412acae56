namespace Korvan.Game;

/// <summary>Opens a room's doors when the last of its children, the targets, is gone.</summary>
public sealed class _Sc_trainingMarksCounter : Component
{
    public _Sc_DoorSystem? _doorSystem;

    private int counterMarks;

    public void takeOutMark()
    {
        if (--counterMarks <= 0)
            _doorSystem?.SetDoorInactive(fromTriggerSalle: false);
    }

    protected override void OnCreated() => counterMarks = Entity.ChildCount;
}
