namespace Korvan.Engine;

/// <summary>
/// Starts and stops tweens, on game time. Punches and shakes overlap freely and are only seen: within a frame the
/// target reads and writes as if they were not there. Vibrato is swings a second.
/// </summary>
public static class Tweens
{
    private const int MinSwings = 2;
    private const int MaxSwings = 1000;

    /// <summary>The most by which a shake pulls a picture, as a share of its size. Beyond it a figure seems to be of rubber.</summary>
    private const float MostShaken = 0.125f;

    private static TweenService Service => World.Service<TweenService>();

    /// <summary>Swings out by <paramref name="punch"/> and dies down; elasticity (0..1) is how far it swings the other way.</summary>
    public static Tween PunchScale(
        this Entity target,
        Vector2 punch,
        float duration,
        int vibrato = 10,
        float elasticity = 1
    ) => Service.StartJolt(target, isScale: true, duration, Punch(punch, duration, vibrato, elasticity));

    /// <inheritdoc cref="PunchScale"/>
    public static Tween PunchPosition(
        this Entity target,
        Vector2 punch,
        float duration,
        int vibrato = 10,
        float elasticity = 1,
        bool snap = false
    ) => Service.StartJolt(target, isScale: false, duration, Punch(punch, duration, vibrato, elasticity), snap);

    /// <summary>Swings from side to side; randomness is the degrees by which a swing may stray from straight back.</summary>
    public static Tween ShakePosition(
        this Entity target,
        float duration,
        float strength = 1,
        int vibrato = 10,
        float randomness = 90,
        bool snap = false,
        bool fadeOut = true
    ) => target.ShakePosition(duration, new Vector2(strength), vibrato, randomness, snap, fadeOut);

    public static Tween ShakePosition(
        this Entity target,
        float duration,
        Vector2 strength,
        int vibrato = 10,
        float randomness = 90,
        bool snap = false,
        bool fadeOut = true
    ) =>
        Service.StartJolt(
            target,
            isScale: false,
            duration,
            Shake(strength, duration, vibrato, randomness, fadeOut),
            snap
        );

    /// <summary>Like <see cref="ShakePosition(Entity, float, float, int, float, bool, bool)"/>, but never by more than an eighth of the target's size.</summary>
    public static Tween ShakeScale(
        this Entity target,
        float duration,
        float strength = 1,
        int vibrato = 10,
        float randomness = 90,
        bool fadeOut = true
    )
    {
        var most = target == null ? Vector2.Zero : MostShaken * Vector2.Abs(target.LocalScale);
        var swings = Shake(Vector2.Clamp(new(strength), -most, most), duration, vibrato, randomness, fadeOut);
        return Service.StartJolt(target!, isScale: true, duration, swings);
    }

    public static Tween ScaleTo(this Entity target, Vector2 scale, float duration, Ease ease = Ease.Out)
    {
        var from = target == null ? scale : target.LocalScale;
        return Float(target!, 0, 1, duration, t => target!.LocalScale = Vector2.Lerp(from, scale, t), ease);
    }

    /// <summary>Takes any number, such as a group's alpha, from one value to another. It ends with its target.</summary>
    public static Tween Float(
        object target,
        float from,
        float to,
        float duration,
        Action<float> write,
        Ease ease = Ease.Out
    ) => Service.Start(new ValueTween(target, duration, ease, t => write(float.Lerp(from, to, t))));

    /// <inheritdoc cref="Tween.Kill"/>
    public static void Kill(object? target) => ForEach(target, static tween => tween.Kill());

    /// <inheritdoc cref="Tween.Complete"/>
    public static void Complete(object? target) => ForEach(target, static tween => tween.Complete());

    /// <summary>Stops the target's tweens and restores the value from before the oldest of them.</summary>
    public static void Rewind(object? target) => ForEach(target, static tween => tween.Rewind(), newestFirst: true);

    public static bool IsTweening(object? target)
    {
        foreach (var tween in Service.Running)
        {
            if (tween.IsRunning && ReferenceEquals(tween.Target, target))
                return true;
        }
        return false;
    }

    private static void ForEach(object? target, Action<Tween> act, bool newestFirst = false)
    {
        var running = Service.Running;
        for (int i = 0, count = running.Count; i < count; i++)
        {
            var tween = running[newestFirst ? count - 1 - i : i];
            if (ReferenceEquals(tween.Target, target))
                act(tween);
        }
    }

    private static Vector2[] Swings(float duration, int vibrato) =>
        new Vector2[Math.Clamp((int)(vibrato * duration), MinSwings, MaxSwings)];

    private static Vector2[] Punch(Vector2 punch, float duration, int vibrato, float elasticity)
    {
        var swings = Swings(duration, vibrato);
        for (var i = 0; i < swings.Length - 1; i++)
            swings[i] = punch * (1 - (float)i / swings.Length) * (i % 2 == 0 ? 1 : -Math.Clamp(elasticity, 0, 1));
        return swings;
    }

    private static Vector2[] Shake(Vector2 strength, float duration, int vibrato, float randomness, bool fadeOut)
    {
        var swings = Swings(duration, vibrato);
        var angle = Rng.Visual.Range(0f, 360f);
        for (var i = 0; i < swings.Length - 1; i++)
        {
            swings[i] = Maths.Direction(angle) * strength * (fadeOut ? 1 - (float)i / swings.Length : 1);
            angle += 180 + Rng.Visual.Range(-randomness, randomness);
        }
        return swings;
    }
}
