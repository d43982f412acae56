namespace Korvan.Game;

/// <summary>Raises turrets on random free anchors until two stand. It fails if two stand already.</summary>
public sealed class _Sc_intiosSpawnTourelles : AiCondition
{
    protected override bool Holds()
    {
        int missing = TurretAnchors.MostTurrets - TurretAnchors.Taken().Count;
        var free = TurretAnchors.Free();
        for (int i = 0; i < missing && free.Count > 0; i++)
        {
            var anchor = Rng.Rules.Pick(free);
            anchor.Require<_Sc_anchorInstantiateIntiosTourelle>().SpawnTourelle();
            free.Remove(anchor);
        }
        return missing > 0;
    }
}
