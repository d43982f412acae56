namespace Korvan.Game;

/// <summary>A line with an edge collider that hurts with a shot's stats: a laser or a chain link.</summary>
public abstract class DamagingLine : Component
{
    private const float HitStopReducer = 3;

    public ByElement<LineLook> looks;

    /// <summary>The shot's stats, with the damage of one hit of this line.</summary>
    private protected ShotStats stats;

    private protected LineRenderer Line { get; private set; } = null!;

    private EdgeCollider Edge { get; set; } = null!;

    public float getDamages() => stats.damage;

    protected override void OnCreated() => (Line, Edge) = (Require<LineRenderer>(), Require<EdgeCollider>());

    private protected void Span(Vector2 from, Vector2 to)
    {
        Line.SetPoints(from, (from + to) / 2, to);
        Edge.SetWorldPoints(from, to);
    }

    /// <summary>This line's hit on an enemy, with the surgical and affliction bonuses that it has earned.</summary>
    private protected Hit HitOn(_Sc_CharaHealthOpti enemy)
    {
        bool dealsChirDamage = enemy.TakesSurgicalHit(stats.chirurgicalSent);
        float damage = stats.damage * (dealsChirDamage ? 1 + stats.chirurgicalDamageSent : 1);
        damage = enemy.WithAfflictionBonus(damage, stats.afflictionMasterRatioReceived, stats.Brought);
        enemy.getPlayerCerveau(Sc_Cerveau.instance);
        return stats.BasicHit(damage) with { isChir = dealsChirDamage, hitStopReducer = HitStopReducer };
    }

    private protected void ShockAndStun(_Sc_CharaHealthOpti enemy)
    {
        if (stats.electrochocReceived)
            enemy.Electrochoc();
        if (stats.canStun)
            enemy.StunUnlessCharmed(stats.stunTime);
    }

    private protected void Freeze(_Sc_CharaHealthOpti enemy)
    {
        if (stats.freeze)
            enemy.Slow(stats.freezeForce, stats.freezeTime);
    }

    private protected void BreakEnemyShot(Collider other)
    {
        if (stats.armouredReceived && other.IsEnemyShot(out var shot))
            shot.BreakOnArmour();
    }
}
