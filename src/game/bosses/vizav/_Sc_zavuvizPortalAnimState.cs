namespace Korvan.Game;

/// <summary>The animation states of a portal, which is drawn in two or three layers and may give light.</summary>
public sealed class _Sc_zavuvizPortalAnimState() : StateDriver("spawn", "idle", "death")
{
    public const int FirstLayerChild = 0;
    public const int SecondLayerChild = 4;
    public const float ClosingSeconds = 0.667f;

    public Entity? skeletonChild3;
    public Entity? lightObject;

    /// <summary>States reach the animators only while this is set.</summary>
    public bool active;

    /// <summary>Shows the portal, whatever the state.</summary>
    public void SetState(int state) => setState(state);

    public override void setanimator()
    {
        foreach (
            var layer in (ReadOnlySpan<Entity?>)[Entity[FirstLayerChild], Entity[SecondLayerChild], skeletonChild3]
        )
        {
            layer?.Require<Rig>().Renderer.Enabled = true;
            if (active)
                PushTo(layer?.Get<Animator>());
        }
    }

    /// <summary>The light comes on at once, and goes out when the portal has closed.</summary>
    public void activateLight2d(bool lit)
    {
        if (lit)
            lightObject?.Active = true;
        else
            RunAfter(ClosingSeconds, () => lightObject?.Active = false);
    }
}
