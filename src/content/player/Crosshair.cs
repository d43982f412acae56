namespace Korvan.Content;

/// <summary>
/// Stands in for the mouse pointer during play. It opens with each shot and turns and widens around an enemy. With nothing to
/// shoot at it is small; out of a fight it goes out over anything that can be read.
/// </summary>
public sealed class Crosshair : Component
{
    private const float Side = 72;
    private const float Kick = 0.2f;
    private const float Settling = 14;
    private const float TargetTolerance = 1;
    private const float LockedAngle = 45;
    private const float LockedWidening = 0.3f;
    private const float CalmScale = 0.6f;

    private Image mark = null!;
    private float openness;
    private float locking;

    public static bool HasPointer => DisplayInput.instance.CurrentController == ContolsType.Keyboard;

    private static bool HasHero =>
        Sc_Cerveau.Exists && !Sc_Cerveau.instance._sc_piloteHealth.isDead && !SceneLoader.IsLoading;

    /// <summary>Menus, stories and the pause all take the controls of play away. A hit stop does not.</summary>
    private static bool IsPlayingWithPointer => HasHero && HasPointer && Input.IsMapEnabled(InputMaps.Default);

    private static bool IsAiming =>
        HasHero && HasPointer && Time.Scale > 0 && !UiEvents.MouseIsOverControl && !IsStoryShown;

    private static bool IsStoryShown =>
        (_Sc_IntroSpeech.Exists && _Sc_IntroSpeech.instance.parentCanvasGRoup.Alpha > 0)
        || Scene.Find<_Sc_creditsScreen>() is { inCredits: true };

    public static void AddTo(Entity scene)
    {
        var screen = scene.AddChild("Crosshair").AsScreen(ScreenOrder.Crosshair);
        screen.Require<Canvas>().TakesPointer = false;
        var mark = screen.AddImage("ui/crosshair", Side);
        screen.Add(new Crosshair { mark = mark });
        screen.Add(
            new GivesWay(
                Manners.Crosshair,
                () => mark.Enabled ? mark.UiRect.Bounds.InWorld() : null,
                alpha => mark.Color = Color.White.WithAlpha(alpha)
            )
        );
    }

    protected override void OnLateFrame()
    {
        // A shot aimed past the window's edge would click on whatever lies behind it.
        Screen.ConfinesPointer = IsPlayingWithPointer;
        mark.Enabled = IsAiming;
        Screen.CursorVisible = !mark.Enabled;
        if (!mark.Enabled)
            return;
        var fired = Sc_Cerveau.instance.sc_fire.LastVolleyFrame == Time.Frame;
        openness = fired ? Kick : Maths.Lerp(openness, 0, Settling * Time.RealDelta);
        mark.Entity.Position = Input.MousePosition;
        locking = Maths.MoveTowards(locking, IsOverEnemy() ? 1 : 0, Settling * Time.RealDelta);
        mark.Entity.LocalScale = new((1 + openness + LockedWidening * locking) * (HasTargets ? 1 : CalmScale));
        mark.Entity.LocalAngle = LockedAngle * locking;
    }

    protected override void OnDisabled() => (Screen.CursorVisible, Screen.ConfinesPointer) = (true, false);

    private static bool HasTargets => Combat.IsOn || Scene.Find<_Sc_TrainingMark>() != null;

    private static bool IsOverEnemy() =>
        Camera.Main is { } camera
        && Physics.OverlapCircle(camera.ScreenToWorld(Input.MousePosition), TargetTolerance, Masks.Enemies) != null;
}
