namespace Korvan.Content;

/// <summary>Sets what a hit gives the held ability with S030: nothing if it heals, or each hit would pay for its own cure.</summary>
public sealed class RefuelValue : Component
{
    private static readonly string[] Healers =
    [
        .. new[] { "repair-kit", "spring", "dewfall", "dew-scarabs" }.Select(id => AbilityBook.Named(id).abilityName),
    ];

    private _Sc_tacticalAbilityLauncher Launcher => field ??= Require<_Sc_tacticalAbilityLauncher>();

    protected override void OnFrame() =>
        Launcher.refuelingPassiveValue = Healers.Contains(Launcher._sc_tacticalAbility?.abilityName) ? 0 : 1;
}
