namespace Korvan.Game;

/// <summary>Blurs the world behind an open menu.</summary>
public sealed class _Sc_dofManager : Singleton<_Sc_dofManager>
{
    private const float StepPerFrame = 0.05f;
    private const float Blurred = 0.5f;
    private const float Sharp = 1.5f;

    private PostEffect? myDof;
    private bool activateDof;

    public void toggleDof(bool state) => activateDof = state && myDof != null;

    protected override void OnStart() => myDof = Scene.Find<PostEffects>()?.FocusDistance;

    protected override void OnFrame()
    {
        if (myDof == null)
            return;
        if (activateDof && myDof.Value > Blurred)
            myDof.Value -= StepPerFrame;
        else if (!activateDof && myDof.Value < Sharp)
            myDof.Value += StepPerFrame;
    }
}
