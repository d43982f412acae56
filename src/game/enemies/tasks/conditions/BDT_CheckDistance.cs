namespace Korvan.Game;

/// <summary>Whether two objects are at most, or at least, a distance apart.</summary>
public sealed class BDT_CheckDistance : AiCondition
{
    public Shared<Entity?> object1 = new();
    public Shared<Entity?> object2 = new();
    public bool shouldBeInferior = true;
    public float limitDistance;

    protected override bool Holds()
    {
        if (object1.Value == null || object2.Value == null)
            return false;
        float distance = object1.Value.DistanceTo(object2.Value);
        return shouldBeInferior ? distance <= limitDistance : distance >= limitDistance;
    }
}
