namespace Korvan.Engine;

/// <summary>A filter setting that travels between two cut-offs in the course of a tone. The default is no filter.</summary>
internal readonly record struct Sweep(float From, float To, float Resonance)
{
    public bool IsSet => From > 0;

    public Sweep Times(float factor) => new(From * factor, To * factor, Resonance);

    public float At(float progress) => To > 0 ? From * MathF.Pow(To / From, progress) : From;
}
