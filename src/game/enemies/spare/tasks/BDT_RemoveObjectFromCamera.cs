namespace Korvan.Game;

/// <summary>Takes an object out of the camera's framing.</summary>
public sealed class BDT_RemoveObjectFromCamera : AiAction
{
    public Entity objectToRemove = null!;

    protected override void Act() => _Sc_camera.instance.removeFromTargets(objectToRemove);
}
