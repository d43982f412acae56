namespace Korvan.Engine;

/// <summary>The running tweens of one world.</summary>
internal sealed class TweenService : Service
{
    private readonly List<JoltedValue> jolted = [];

    public List<Tween> Running { get; } = [];

    public Tween Start(Tween tween)
    {
        Running.Add(tween);
        return tween;
    }

    public Tween StartJolt(Entity target, bool isScale, float duration, Vector2[] waypoints, bool snap = false)
    {
        if (target == null)
            return new ValueTween(this, 0, Ease.Linear, static _ => { });
        var value = ValueOf(target, isScale);
        var jolt = new Jolt(value, duration, waypoints, snap);
        value.Add(jolt);
        return Start(jolt);
    }

    protected internal override void BeginFrame()
    {
        foreach (var value in jolted)
            value.TakeOff();
    }

    protected internal override void AfterSequences()
    {
        for (int i = 0, count = Running.Count; i < count; i++)
        {
            try
            {
                Running[i].Advance();
            }
            catch (Exception error)
            {
                Running[i].Kill();
                Log.Error(error, Running[i].Target);
            }
        }
        Running.RemoveAll(static tween => !tween.IsRunning);
    }

    protected internal override void EndFrame()
    {
        jolted.RemoveAll(static value => value.IsIdle);
        foreach (var value in jolted)
            value.LayOn();
    }

    private JoltedValue ValueOf(Entity target, bool isScale)
    {
        foreach (var value in jolted)
            if (ReferenceEquals(value.Entity, target) && value.IsScale == isScale)
                return value;
        jolted.Add(new JoltedValue(target, isScale));
        return jolted[^1];
    }
}
