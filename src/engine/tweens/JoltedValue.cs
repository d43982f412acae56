namespace Korvan.Engine;

/// <summary>
/// An object's local position or scale under punches and shakes. Their offsets are laid on only from the end of one
/// frame to the start of the next, so they are drawn, but code that follows or flips works on the plain value.
/// </summary>
internal sealed class JoltedValue(Entity entity, bool isScale)
{
    private readonly List<Jolt> jolts = [];
    private Vector2 plain;
    private Vector2? shown;

    public Entity Entity => entity;
    public bool IsScale => isScale;
    public bool IsIdle => jolts.Count == 0;

    public Vector2 Signs
    {
        get
        {
            var value = shown == null ? Value : plain;
            return isScale ? new Vector2(value.X < 0 ? -1 : 1, value.Y < 0 ? -1 : 1) : Vector2.One;
        }
    }

    private Vector2 Value
    {
        get => isScale ? entity.LocalScale : entity.LocalPosition;
        set
        {
            if (isScale)
                entity.LocalScale = value;
            else
                entity.LocalPosition = value;
        }
    }

    public void Add(Jolt jolt) => jolts.Add(jolt);

    public void Remove(Jolt jolt)
    {
        TakeOff();
        jolts.Remove(jolt);
    }

    public void LayOn()
    {
        if (IsIdle || entity == null)
            return;
        TakeOff();
        var sum = plain = Value;
        foreach (var jolt in jolts)
            sum += jolt.Offset;
        Value = sum;
        shown = Value;
    }

    public void TakeOff()
    {
        if (shown is not { } written)
            return;
        shown = null;
        if (entity != null)
            Value = new Vector2(Restored(Value.X, written.X, plain.X), Restored(Value.Y, written.Y, plain.Y));
    }

    /// <summary>Keeps a flip or a new value that was written between frames.</summary>
    private static float Restored(float now, float written, float plain) =>
        now == written ? plain
        : now == -written ? -plain
        : now;
}
