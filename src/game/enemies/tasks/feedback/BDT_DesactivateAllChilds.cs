namespace Korvan.Game;

/// <summary>Stops a looping effect, and ends the effects that play on an object.</summary>
public sealed class BDT_DesactivateAllChilds : AiAction
{
    public _Sc_ennemylaunchFxLoop? _fxLoop;
    public int fxId;
    public Entity? parentObject;

    protected override void Act()
    {
        _fxLoop?.stopFx(fxId);
        if (parentObject == null)
            return;
        foreach (var child in parentObject.Children)
        {
            if (child.Active)
                child.Get<_Sc_ParticleManager>()?.endLifeTimeNow();
        }
    }
}
