namespace Korvan.Game;

/// <summary>Raises turrets on random free anchors until two stand. It fails if two stand already.</summary>
public sealed class _Sc_intiosSpawnTourelles : AiCondition
{
    protected override bool Holds()
    {
        int tourellesAlreadyAlive = TurretAnchors.Taken().Count;
        int missing = TurretAnchors.MostTurrets - tourellesAlreadyAlive;
        var tourellestoActivate = TurretAnchors.Free();
        for (int i = 0; i < missing && tourellestoActivate.Count > 0; i++)
        {
            var anchor = Rng.Rules.Pick(tourellestoActivate);
            anchor.Require<_Sc_anchorInstantiateIntiosTourelle>().SpawnTourelle();
            tourellestoActivate.Remove(anchor);
        }
        return missing > 0;
    }
}
