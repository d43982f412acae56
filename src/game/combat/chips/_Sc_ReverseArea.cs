namespace Korvan.Game;

/// <summary>A brief zone that sends enemy shots back as the player's. Its child's collider is what they meet.</summary>
public sealed class _Sc_ReverseArea : Component
{
    public float lifeTime = 0.5f;
    public Vector2 originalSize = Vector2.One;

    /// <summary>The damage of the shots that it turns.</summary>
    public float damages;

    /// <param name="newSize">Added to a scale of 1.</param>
    /// <param name="damagesRceived">The damage of the shots that it turns.</param>
    public void ManualStart(float newSize, float damagesRceived)
    {
        damages = damagesRceived;
        RunAfter(lifeTime, End);
        Entity.LocalScale = (newSize + 1) * originalSize;
    }

    private void End()
    {
        Entity.Active = false;
        Entity.SetParent(null);
        Entity.LocalScale = originalSize;
    }
}
