namespace Korvan.Game;

/// <summary>A task that answers yes or no at once: a test, or an attempt that may fail.</summary>
public abstract class AiCondition : AiTask
{
    protected abstract bool Holds();

    protected sealed override NodeStatus OnUpdate() => SuccessIf(Holds());
}
