namespace Korvan.Game;

/// <summary>Sets off a corrupted blast for the enemy two levels above the owner.</summary>
public sealed class BDT_CorruptedExploSpawn : AiAction
{
    public Shared<Vector2> position = Vector2.Zero;

    protected override void Act() =>
        CorruptedBlast.SetOff(position.Value, Owner.Parent?.Parent?.Get<_Sc_CharaHealthOpti>());
}
