namespace Korvan.Game;

/// <summary>Pauses and hides particles while they are out of view.</summary>
public sealed class _Sc_CustomParticleCulling : SphereCulling
{
    public bool isDebug;

    public override void setTarget()
    {
        base.setTarget();
        if (isDebug)
            desacRenderer();
    }

    protected override void Cull(bool visible)
    {
        var target = Require<Emitter>();
        if (visible)
            target.Play();
        else
            target.Pause();
        ShowRenderers(Entity, visible);
    }
}
