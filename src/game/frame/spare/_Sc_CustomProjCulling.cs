namespace Korvan.Game;

/// <summary>Switches a projectile's visual off while it is out of view.</summary>
public sealed class _Sc_CustomProjCulling : SphereCulling
{
    private Entity target => Entity[0][0];

    private Animator? targetAnim => target.Get<Animator>();

    protected override void OnStart() => ShowRenderers(target, false);

    protected override void Cull(bool visible)
    {
        target.Active = visible;
        target.Get<Rig>()?.Enabled = visible;
        targetAnim?.Enabled = visible;
        ShowRenderers(target, visible);
    }
}
