namespace Korvan.Game;

/// <summary>Lets the body follow the gun, or holds its facing.</summary>
public sealed class BDT_setFacing : AiAction
{
    public bool facing;

    protected override void Act() => Owner.Require<_Sc_EnemyState>().canFace = facing;
}
