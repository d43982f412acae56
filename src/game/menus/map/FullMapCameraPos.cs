namespace Korvan.Game;

/// <summary>Pans the full map's camera by finger, mouse, stick or keys.</summary>
public sealed class FullMapCameraPos : Singleton<FullMapCameraPos>
{
    private const int NoFinger = -1;

    /// <summary>Screen pixels a frame at full tilt.</summary>
    public float moveSpeed = 10;

    private Vector2 startCameraPos;
    private Vector2 startTouchPos;
    private Vector2 startMousePos;
    private bool drag;
    private int m_LeftFinger = NoFinger;

    /// <summary>Where the keys or the stick push the view.</summary>
    public static Vector2 Pan => Input.Axes("HorizontalMap", "VerticalMap");

    /// <summary>World units to a screen pixel.</summary>
    private float cameraKoeff => Require<Camera>().Size / (Screen.Height / 2f);

    public void moveToNewdestination(Vector2 newDir) => Position = newDir;

    protected override void OnEnabled()
    {
        if (Sc_Cerveau.Exists)
            Position = Sc_Cerveau.instance.Position;
        m_LeftFinger = NoFinger;
        drag = false;
    }

    protected override void OnFrame()
    {
        UpdateTouch();
        UpdateMouse();
        Position += Pan * moveSpeed * cameraKoeff;
    }

    private void UpdateTouch()
    {
        if (Input.Touches is not [var touch, ..])
            return;
        if (touch.Phase == TouchPhase.Began && m_LeftFinger == NoFinger)
            (m_LeftFinger, startTouchPos, startCameraPos) = (touch.Finger, touch.Position, Position);
        else if (touch.Finger == m_LeftFinger && touch.Phase == TouchPhase.Moved)
            DragBy(startTouchPos - touch.Position);
        else if (touch.Finger == m_LeftFinger && touch.IsOver)
            m_LeftFinger = NoFinger;
    }

    private void UpdateMouse()
    {
        if (Input.Pressed(MouseButton.Left))
            (drag, startMousePos, startCameraPos) = (true, Input.MousePosition, Position);
        drag &= Input.Held(MouseButton.Left);
        if (drag)
            DragBy(startMousePos - Input.MousePosition);
    }

    private void DragBy(Vector2 pixels) => Position = startCameraPos + pixels * cameraKoeff;
}
