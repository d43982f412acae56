namespace Korvan.Game;

/// <summary>Shows an aiming line, marks the attack on it before it goes out, or puts it out.</summary>
public sealed class BDT_ActivateLineRenderer : AiAction
{
    public bool activate;
    public bool HardDesactivate;
    public float time;

    /// <summary>By default, the owner's aim line.</summary>
    public _Sc_LineRendererSign? _lineRenderer;

    protected override void OnAwake() => _lineRenderer ??= Owner.Find(EnemyLayout.AimLine)?.Get<_Sc_LineRendererSign>();

    protected override void Act()
    {
        if (HardDesactivate || activate)
            _lineRenderer?.activate(!HardDesactivate);
        else
            _lineRenderer?.changeMaterial(timer: true, time);
    }
}
