namespace Korvan.Game;

/// <summary>Succeeds while a hurt box exists and its enemy has health left.</summary>
public sealed class BDT_CheckIfGameObjectIsNull : Node
{
    public Shared<Entity?> objectTocheck = new();

    protected override NodeStatus OnUpdate() =>
        SuccessIf(
            objectTocheck.Value != null
                && objectTocheck.Value.Parent?.Get<_Sc_CharaHealthOpti>() is not { currentHealth: <= 0 }
        );
}
