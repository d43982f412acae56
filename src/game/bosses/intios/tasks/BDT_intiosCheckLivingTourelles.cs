namespace Korvan.Game;

/// <summary>Counts Intios's turrets, and says whether there is room for more.</summary>
public sealed class BDT_intiosCheckLivingTourelles : AiCondition
{
    public Shared<int> numberOfLivingTourelle = 0;

    protected override bool Holds() =>
        (numberOfLivingTourelle.Value = TurretAnchors.Taken().Count) < TurretAnchors.MostTurrets;
}
