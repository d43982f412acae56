namespace Korvan.Game;

/// <summary>Adds up the upgrades of one Korvan attack and gives it the totals, with the pilot's legacy on top.</summary>
public sealed class _Sc_ComposUpBonus : Component
{
    public bool isMainAttack = true;
    public BonusTotals Totals = new();

    private Sc_basicAttack? _sc_basicAttack;
    private _Sc_puceData? legacyShare;

    public void GetBonus(_Sc_puceData upgrade)
    {
        Totals.Add(upgrade);
        updateBonusGun();
    }

    public void removeBonus(_Sc_puceData upgrade)
    {
        Totals.Remove(upgrade);
        updateBonusGun();
    }

    /// <summary>Replaces what the pilot's chips pass on; null drops it.</summary>
    public void SetLegacy(_Sc_puceData? share)
    {
        if (share is null && legacyShare is null)
            return;
        legacyShare = share;
        updateBonusGun();
    }

    public void clearBonus()
    {
        (Totals, legacyShare) = (new(), null);
        updateBonusGun();
    }

    public void updateBonusGun(_Sc_weaponData? weaponData = null)
    {
        _sc_basicAttack ??= Entity[BodyLayout.Gun]
            .GetAll<Sc_basicAttack>()
            .Find(attack => attack.mainAtk == isMainAttack);
        if (_sc_basicAttack == null)
            return;
        var totals = Totals;
        if (legacyShare is not null)
            totals.Add(legacyShare);
        _sc_basicAttack.getBonusStats(totals.ToBonus(_sc_basicAttack._korvitAttkData?.Switches ?? default));
    }
}
