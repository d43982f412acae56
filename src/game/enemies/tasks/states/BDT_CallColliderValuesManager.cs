namespace Korvan.Game;

/// <summary>Applies one of the enemy's collider shapes.</summary>
public sealed class BDT_CallColliderValuesManager : AiAction
{
    public int shapeId;

    protected override void Act() => Owner.Require<_Sc_ColliderValuesManager>().setShape(shapeId);
}
