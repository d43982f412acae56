namespace Korvan.Tools;

/// <summary>Reports scales of zero that would make a thing vanish: a template's own, or one that the rules are given to set.</summary>
public sealed class ScaleCheck : ITreeCheck
{
    /// <summary>Squashes and punches, of which zero is none.</summary>
    private static readonly string[] MayBeZero =
    [
        nameof(_Sc_hitEnnemyFeedback.hitScale),
        nameof(HealthGauge.punchScale),
    ];

    public IEnumerable<string> ProblemsOf(Entity entity)
    {
        // A child may be authored at zero for its owner to grow.
        if (entity.Parent is null && IsFlat(entity.LocalScale))
            yield return "its scale is zero";
        foreach (var (field, value) in Authored.ValuesOn(entity))
            if (
                value is Vector2 scale
                && IsFlat(scale)
                && field.Name.EndsWith("Scale")
                && !MayBeZero.Contains(field.Name)
            )
                yield return $"{Authored.NameOf(field)} is zero";
    }

    private static bool IsFlat(Vector2 scale) => scale.X * scale.Y == 0;
}
