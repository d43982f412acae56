/*
 * Moves the camera with the arrow keys, zooms it with X and C, and changes its speed with keypad
 * plus and minus. W flips debugCamIsActive through Toggle, which keeps _Sc_camera's own flag
 * opposite to it. OnFrame moves the camera only while debugCamIsActive or isDebug is set.
 */
namespace Korvan.Game;

/// <summary>W frees the camera. The first time, it also shows every room and spawns every first wave.</summary>
public sealed class _Sc_debugMoveCam : Component
{
    private const float SmallestSize = 1;

    public bool isDebug;

    /// <summary>World units a frame.</summary>
    public float speed = 20;
    public float zoomSpeed = 1;

    public bool debugCamIsActive;

    private bool roomActivated;

    protected override void OnFrame()
    {
        if (DebugKeys.Pressed(Key.W))
            Toggle();
        if (!debugCamIsActive && !isDebug)
            return;

        Position += new Vector2(Input.Axis(Key.Left, Key.Right), Input.Axis(Key.Down, Key.Up)) * speed;
        var camComp = Require<Camera>();
        // Zooming in stops at a Size of 1: from 1.5 with a zoomSpeed of 1 it goes to 1, not 0.5. X
        // wins if both keys are held.
        if (DebugKeys.Held(Key.X))
            camComp.Size = MathF.Max(camComp.Size - zoomSpeed, SmallestSize);
        else if (DebugKeys.Held(Key.C))
            camComp.Size += zoomSpeed;
        if (DebugKeys.Pressed(Key.KeypadPlus))
            speed++;
        if (DebugKeys.Pressed(Key.KeypadMinus) && speed > 1)
            speed--;
    }

    private void Toggle()
    {
        debugCamIsActive = !debugCamIsActive;
        Require<_Sc_camera>().camIsActive = !debugCamIsActive;
        if (roomActivated)
            return;
        // Nothing clears this, so later presses of W only flip the camera flags.
        roomActivated = true;
        foreach (var culling in Scene.All<_Sc_CullingRoom>())
        {
            culling.forceCulling();
            var tile = culling.Entity.Parent!;
            tile.GetInChildren<_Sc_roomShadowFadeOut>()?.Entity.Active = false;
            tile.GetInChildren<_Sc_TriggerSalleEnemies>()?.DebugSpawnEnm();
        }
    }
}
