namespace Korvan.Game;

/// <summary>Gathers Virivavo's shurikens, or throws them.</summary>
public sealed class BDT_CallShurikens : AiAction
{
    public bool shoot;
    public Shared<Entity?> target = new();

    protected override void Act()
    {
        Log.Info("Minions_ origin");
        var shurikens = Owner.Require<_Sc_VirivavoShurikenSpawn>();
        if (shoot)
            shurikens.shootShuriken(target.Value);
        else
            shurikens.manualStart(Health, targetSent: null);
    }
}
