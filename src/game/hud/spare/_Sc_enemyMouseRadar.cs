namespace Korvan.Game;

/// <summary>Drags its body towards the mouse.</summary>
public sealed class _Sc_enemyMouseRadar : Component
{
    public float speed;

    protected override void OnFrame()
    {
        if (Camera.Main is { } camera)
            Require<Body>().Velocity = (camera.ScreenToWorld(Input.MousePosition) - Position).Normalized() * speed;
    }
}
