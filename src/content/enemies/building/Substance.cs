namespace Korvan.Content;

/// <summary>The sounds of what an enemy is made of.</summary>
public sealed record Substance(_Sc_simpleAudioEvent Hit, _Sc_simpleAudioEvent Death)
{
    public static Substance Clay => new(Sounds.ClayHit, Sounds.ClayDeath);
    public static Substance Stone => new(Sounds.StoneHit, Sounds.StoneDeath);
    public static Substance Metal => new(Sounds.MetalHit, Sounds.MetalDeath);
    public static Substance Flesh => new(Sounds.FleshHit, Sounds.FleshDeath);
    public static Substance Crystal => new(Sounds.CrystalHit, Sounds.CrystalDeath);
    public static Substance Spirit => new(Sounds.SpiritHit, Sounds.SpiritDeath);
}
