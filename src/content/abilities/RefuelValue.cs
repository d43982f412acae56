namespace Korvan.Content;

/// <summary>
/// Sets how many uses the held ability gets from a hit with S030 and from a charge with A030. One that heals gets none, or each
/// hit would pay for its own cure, and a charge refills no star, which is worth far more than the shield that it replaces.
/// </summary>
public sealed class RefuelValue : Component
{
    private const int UsesPerHit = 1;
    private const int UsesPerCharge = 5;

    private static readonly string[] Healers =
    [
        .. new[] { "repair-kit", "spring", "dewfall", "dew-scarabs" }.Select(id => AbilityBook.Named(id).abilityName),
    ];
    private static readonly string Star = AbilityBook.Named("star").abilityName;

    private _Sc_tacticalAbilityLauncher Launcher => field ??= Require<_Sc_tacticalAbilityLauncher>();

    protected override void OnFrame()
    {
        var held = Launcher._sc_tacticalAbility?.abilityName;
        var heals = Healers.Contains(held);
        Launcher.refuelingPassiveValue = heals ? 0 : UsesPerHit;
        Sc_Cerveau.instance._sc_energieRobot.A030ReloadValue = heals || held == Star ? 0 : UsesPerCharge;
    }
}
