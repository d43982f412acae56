namespace Korvan.Content;

/// <summary>The sounds of what an enemy is made of.</summary>
public sealed record Substance(_Sc_simpleAudioEvent WindUp, _Sc_simpleAudioEvent Hit, _Sc_simpleAudioEvent Death)
{
    /// <summary>What a kind is made of unless it says otherwise.</summary>
    public static Substance Clay => new(Sounds.EnemyWindUp, Sounds.ClayHit, Sounds.ClayDeath);
    public static Substance Stone => new(Sounds.StoneWindUp, Sounds.StoneHit, Sounds.StoneDeath);
    public static Substance Metal => new(Sounds.MetalWindUp, Sounds.MetalHit, Sounds.MetalDeath);
    public static Substance Flesh => new(Sounds.FleshWindUp, Sounds.FleshHit, Sounds.FleshDeath);
    public static Substance Crystal => new(Sounds.CrystalWindUp, Sounds.CrystalHit, Sounds.CrystalDeath);
    public static Substance Spirit => new(Sounds.SpiritWindUp, Sounds.SpiritHit, Sounds.SpiritDeath);
}
