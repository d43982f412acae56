namespace Korvan.Content;

/// <summary>Stands in for the mouse pointer during play. It opens with each shot and turns gold over an enemy.</summary>
public sealed class Crosshair : Component
{
    private const float Side = 72;
    private const float Kick = 0.35f;
    private const float Settling = 14;
    private const float TargetTolerance = 1;

    private Image mark = null!;
    private float openness;

    public static bool HasPointer => DisplayInput.instance.CurrentController == ContolsType.Keyboard;

    private static bool IsAiming =>
        Sc_Cerveau.Exists
        && !Sc_Cerveau.instance._sc_piloteHealth.isDead
        && HasPointer
        && Time.Scale > 0
        && !SceneLoader.IsLoading
        && !UiEvents.MouseIsOverControl;

    public static void AddTo(Entity scene)
    {
        var screen = scene.AddChild("Crosshair").AsScreen(ScreenOrder.Crosshair);
        screen.Require<Canvas>().TakesPointer = false;
        screen.Add(new Crosshair { mark = screen.AddImage("ui/crosshair", Side) });
    }

    protected override void OnLateFrame()
    {
        mark.Enabled = IsAiming;
        Screen.CursorVisible = !mark.Enabled;
        if (!mark.Enabled)
            return;
        var fired = Sc_Cerveau.instance.sc_fire.LastVolleyFrame == Time.Frame;
        openness = fired ? Kick : Maths.Lerp(openness, 0, Settling * Time.RealDelta);
        mark.Entity.Position = Input.MousePosition;
        mark.Entity.LocalScale = new(1 + openness);
        mark.Color = IsOverEnemy() ? FxColor.Gold : Color.White;
    }

    protected override void OnDisabled() => Screen.CursorVisible = true;

    private static bool IsOverEnemy() =>
        Camera.Main is { } camera
        && Physics.OverlapCircle(camera.ScreenToWorld(Input.MousePosition), TargetTolerance, Masks.Enemies) != null;
}
