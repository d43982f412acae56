namespace Korvan.Game;

/// <summary>Reads an object's angle, as degrees clockwise from straight up.</summary>
public sealed class BDT_GetRotation : AiAction
{
    public Entity target = null!;
    public Shared<float> rotation = 0;

    protected override void Act() => rotation.Value = 90 - target.Angle;
}
