namespace Korvan.Game;

/// <summary>Starts or stops an effect's spin after a delay.</summary>
public sealed class BDT_CallRotatingParticles : AiAction
{
    public _Sc_RotateParticles? _rotParticles;
    public bool canSpin;
    public float delay;

    protected override void Act() => _rotParticles?.callSpin(canSpin, delay);
}
