namespace Korvan.Engine;

/// <summary>A punch or shake: an offset that runs through waypoints and ends at zero.</summary>
internal sealed class Jolt(JoltedValue value, float duration, Vector2[] waypoints, bool snap)
    : Tween(value.Entity, duration)
{
    private Vector2 offset;

    /// <summary>The offset, mirrored on any axis on which the target is flipped, so that a punch swells it either way.</summary>
    public Vector2 Offset => offset * value.Signs;

    private protected override void Show(float progress)
    {
        var along = progress * waypoints.Length;
        var leg = Math.Min((int)along, waypoints.Length - 1);
        offset = Vector2.Lerp(leg == 0 ? Vector2.Zero : waypoints[leg - 1], waypoints[leg], Ease.Out.At(along - leg));
        if (snap)
            offset = Vector2.Round(offset);
    }

    private protected override void Release() => value.Remove(this);
}
