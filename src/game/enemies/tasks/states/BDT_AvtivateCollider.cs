/*
 * Activates the object first and then enables its collider; isBox has to match the kind of
 * collider the object carries, as only that kind is requested.
 */
namespace Korvan.Game;

/// <summary>Switches an object and its box or circle on.</summary>
public sealed class BDT_AvtivateCollider : AiAction
{
    public Entity? colliderObject;
    public bool isBox = true;

    protected override void Act()
    {
        if (colliderObject == null)
            return;
        colliderObject.Active = true;
        Collider collider = isBox ? colliderObject.Require<BoxCollider>() : colliderObject.Require<CircleCollider>();
        collider.Enabled = true;
    }
}
