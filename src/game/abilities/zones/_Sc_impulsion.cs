namespace Korvan.Game;

/// <summary>A pulsing wave, carried by the player or by a shot.</summary>
public sealed class _Sc_impulsion : Component
{
    public ImpulsionStats stats;

    public void setStats(in ImpulsionStats sent)
    {
        stats = sent;
        if (!sent.fromBullet)
            Entity.SetParent(Sc_Cerveau.instance.Entity);
        else if (sent.bulletParent != null)
        {
            Entity.SetParent(sent.bulletParent);
            Entity.Position = sent.bulletParent.Position;
        }
        Entity[0].Require<_Sc_impulsionZone>().GetValues();
    }
}
