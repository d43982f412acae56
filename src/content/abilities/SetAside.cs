namespace Korvan.Content;

/// <summary>Stands a thing that the hero sets down clear of the picture of even a Korvan, where there is ground, or it would hide the legs.</summary>
public sealed class SetAside : Component
{
    private const float Distance = 10.5f;

    /// <summary>Of the thing's foot.</summary>
    private const float Radius = 2;

    /// <summary>
    /// The ways that it tries, from the one in which the hero aims: first those below the Korvan's gun. Above the hero it is
    /// at least behind the figure.
    /// </summary>
    private static readonly float[] Ways = [-35, -145, 0, 180, 35, 145, 90];

    protected override void OnEnabled()
    {
        if (!Sc_Cerveau.Exists)
            return;
        var hero = Sc_Cerveau.instance.Position;
        var offset = Position - hero;
        if (offset.Length() >= Distance)
            return;
        foreach (float way in Ways)
        {
            var step = Maths.Direction(way) * Distance;
            var place = hero + (offset.X < 0 ? step with { X = -step.X } : step);
            if (
                Physics.Line(hero, place, Masks.Obstacles)
                || Physics.OverlapCircle(place, Radius, Masks.Standing) != null
            )
                continue;
            Entity.Position = place;
            return;
        }
    }
}
