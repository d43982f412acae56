namespace Korvan.Game;

/// <summary>Uses the effect pools by tag (<see cref="EffectTags"/>). Each call answers null when nothing is to be had.</summary>
public static class Effects
{
    /// <summary>The tag with which content asks for no effect.</summary>
    public const string None = "none";

    public static bool IsNamed([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] string? tag) =>
        tag is not (null or "" or None);

    public static _Sc_particlePooler? Pool(string tag) => _Sc_objectPoolingByTag.Instance.Pool(tag);

    /// <inheritdoc cref="_Sc_particlePooler.Play"/>
    public static Entity? Play(
        string tag,
        Vector2 position,
        float? angle = null,
        Entity? parent = null,
        bool isSlow = false
    ) => Pool(tag)?.Play(position, angle, parent, isSlow);

    /// <summary>Plays an effect at an entity's position and angle.</summary>
    public static Entity? PlayAt(string tag, Entity point) => Play(tag, point.Position, point.Angle);

    /// <summary>Plays an effect at an entity's position and angle, as its child.</summary>
    public static Entity? PlayOn(string tag, Entity parent) => Play(tag, parent.Position, parent.Angle, parent);

    /// <summary>Takes, places and activates an object, and leaves its start to the caller.</summary>
    public static Entity? Place(string tag, Vector2 position, float? angle = null, Entity? parent = null) =>
        Pool(tag)?.Place(position, angle, parent);

    /// <summary>As <see cref="Place"/>, answering with a component of the object's root.</summary>
    public static T? Place<T>(string tag, Vector2 position, float? angle = null, Entity? parent = null)
        where T : class => Place(tag, position, angle, parent)?.Require<T>();

    /// <inheritdoc cref="Pooler.Take"/>
    public static Entity? Take(string tag) => _Sc_objectPoolingByTag.Instance.GetPooledParticle(tag);
}
