namespace Korvan.Game;

/// <summary>Casts a lava orb on every point of a patrol set but the one that Dedavu has picked.</summary>
public sealed class BDT_DedavuCastLava : AiAction
{
    public int patrolId;
    public Shared<Entity?> pickeddestination = new();

    protected override void Act()
    {
        foreach (var point in _Sc_EnemyRandomPatrol.Find(Room, patrolId)?.positionList ?? [])
        {
            if (point != pickeddestination.Value)
                Effects
                    .Place(EffectTags.DedavuOrbLava, point.Position, point.Angle)
                    ?.Get<_Sc_dedavuLavaOrb>()
                    ?.ManualStart(Health);
        }
    }
}
