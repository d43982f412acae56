/*
 * Darkens the fixture at start, then lights it on the first contact with targetTag and starts the
 * intensity curve. The parent must hold the Light, and the other parts are found by child position
 * from the grandparent, so reordering those children breaks the paths.
 */
namespace Korvan.Game;

/// <summary>Keeps its parent's light, and the torch that goes with it, dark until the player first comes by.</summary>
public sealed class _Sc_triggerEnterActivateLights : Component
{
    // From the light's parent
    private static readonly ChildPath lightShape = new(1);
    private static readonly ChildPath Torch = new(0, 0);
    private static readonly ChildPath StatueTorch = new(0, 1);
    private static readonly ChildPath[] Statues = [new(0, 0, 0), new(0, 0, 1)];

    public string targetTag = Tags.Player;
    public bool isTorch;
    public bool isStatueTorch;

    private bool isActivated;

    private _Sc_LightIntensityCurve? _lighIntensityCurve => Entity.Parent!.Get<_Sc_LightIntensityCurve>();

    protected override void OnStart() => SetLit(false);

    protected override void OnTriggerEnter(Collider other)
    {
        // Without a curve isActivated stays false, so the light stays dark and a later entry tries
        // again.
        if (isActivated || other.Entity.Tag != targetTag || _lighIntensityCurve is not { } curve)
            return;
        isActivated = true;
        curve.launchIntensityAnimation();
        // The curve changes only the intensity, so the Light must be enabled here.
        SetLit(true);
    }

    private void SetLit(bool lit)
    {
        var fixture = Entity.Parent!.Parent!;
        Entity.Parent.Require<Light>().Enabled = lit;
        fixture[lightShape].Active = lit;
        if (!isTorch)
            return;
        // isStatueTorch counts only together with isTorch, and picks two animators instead of one.
        if (isStatueTorch)
            fixture[StatueTorch].Active = lit;
        foreach (var animated in isStatueTorch ? Statues : [Torch])
            fixture[animated].Require<Animator>().SetBool("light", lit);
    }
}
