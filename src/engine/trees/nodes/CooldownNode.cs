namespace Korvan.Engine;

/// <summary>Fails for some game time after its child has succeeded or was aborted.</summary>
internal sealed class CooldownNode(Shared<float> seconds, Node child) : DecoratorNode(child)
{
    private float readyAt;
    private bool wasUsed;

    private bool IsReady => Time.Now >= readyAt;

    protected override NodeStatus OnUpdate()
    {
        var status = IsReady ? Child.Tick() : NodeStatus.Failure;
        wasUsed = status != NodeStatus.Failure;
        return status;
    }

    protected override void OnEnd()
    {
        if (wasUsed)
            readyAt = Time.Now + seconds.Value;
    }

    internal override bool WantsControl() => IsReady && base.WantsControl();
}
