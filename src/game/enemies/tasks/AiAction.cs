namespace Korvan.Game;

/// <summary>A task that does its work at once and always succeeds.</summary>
public abstract class AiAction : AiTask
{
    protected abstract void Act();

    protected sealed override NodeStatus OnUpdate()
    {
        Act();
        return NodeStatus.Success;
    }
}
