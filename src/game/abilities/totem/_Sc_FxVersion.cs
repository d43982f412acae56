namespace Korvan.Game;

/// <summary>Switches an effect among its variants by number.</summary>
public sealed class _Sc_FxVersion : Component
{
    public readonly List<Fx> fxTable = [];

    public void activation(int id)
    {
        foreach (var variant in fxTable)
            variant.fx.Active = false;
        foreach (var variant in fxTable)
            variant.fx.Active |= variant.idLinked == id;
    }

    /// <summary>One variant, and the number that shows it.</summary>
    public sealed record Fx(Entity fx, int idLinked, string name = "new fx");
}
