/*
 * Adds an unlock-all button to the inherited ones; it ignores the hub that GrantAndHide passes,
 * because UnlockAll fetches its own.
 */
namespace Korvan.Game;

/// <summary>The tab that hands out passives.</summary>
public sealed class CheatPassives : CheatItems<_Sc_passiveAsset>
{
    public Button m_ButtonUnlockAll = null!;

    protected override void OnCreated() =>
        m_ButtonUnlockAll.Clicked += () => CheatGeneral.GrantAndHide(_ => _Sc_UnlockAllPassives.UnlockAll());

    protected override void Init(WeaponButton button, _Sc_passiveAsset asset) => button.Init(asset);
}
