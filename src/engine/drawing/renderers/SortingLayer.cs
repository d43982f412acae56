namespace Korvan.Engine;

/// <summary>The layers of the picture, back to front. Only those before <see cref="Light"/> are ever darkened.</summary>
public enum SortingLayer
{
    Floor,
    Walls,

    /// <summary>Goes into the light buffer, which then multiplies the floor and walls.</summary>
    Light,

    /// <summary>Unlit marks on the floor, such as warnings.</summary>
    Ground,
    Shadows,
    Background,

    /// <summary>Props and actors. Within one order, whatever stands lower on the screen is in front.</summary>
    Midground,

    /// <summary>Large effects, over the actors.</summary>
    GrosEffets,
    Foreground,
    FX,

    /// <summary>What tells of a fight and must not hide it: health bars and damage numbers.</summary>
    Readouts,

    /// <summary>Over every effect, so that smoke never hides a threat. Screens can lie under those of no negative order.</summary>
    Alerts,

    /// <summary>Cards, prices and bubbles that live in the world.</summary>
    UI,
}
