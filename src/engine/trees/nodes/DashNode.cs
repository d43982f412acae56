namespace Korvan.Engine;

/// <summary>Moves the owner straight at a point: by its body if it has one, so that walls stop it.</summary>
internal sealed class DashNode(Shared<Vector2> point, Shared<float> speed, Shared<float> within) : Node
{
    private Body? body;

    protected override void OnAwake() => body = Owner.Get<Body>();

    protected override void OnStart() => Owner.Get<PathAgent>()?.Halt();

    protected override NodeStatus OnUpdate()
    {
        var way = point.Value - (body == null ? Owner.Position : body.SolvedPosition);
        float distance = way.Length();
        if (distance <= within.Value || distance == 0)
            return NodeStatus.Success;

        // Slows for the last stride, or a fast dash would swing about its goal.
        float longestStride = MathF.Ceiling(MathF.Max(Time.Delta / Time.FixedStep, 1)) * Time.FixedStep;
        var velocity = way / distance * MathF.Min(speed.Value, distance / longestStride);
        if (body == null)
            Owner.Position += velocity * Time.Delta;
        else
            body.Velocity = velocity * (body.IsKinematic ? 1 : 1 + body.Damping * Time.FixedStep);
        return NodeStatus.Running;
    }

    protected override void OnEnd() => body?.Velocity = Vector2.Zero;
}
