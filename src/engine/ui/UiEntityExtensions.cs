namespace Korvan.Engine;

/// <summary>The interface side of any object.</summary>
public static class UiEntityExtensions
{
    extension(Entity entity)
    {
        /// <summary>The object's rectangle, added if it has none.</summary>
        public UiRect UiRect => entity.Get<UiRect>() ?? entity.Add(new UiRect());
    }
}
