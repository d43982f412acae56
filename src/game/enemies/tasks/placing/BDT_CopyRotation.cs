namespace Korvan.Game;

/// <summary>Gives one object the angle of another.</summary>
public sealed class BDT_CopyRotation : AiAction
{
    public Entity? objectToCopy;
    public Entity? targetObject;

    protected override void Act()
    {
        if (objectToCopy != null && targetObject != null)
            targetObject.Angle = objectToCopy.Angle;
    }
}
