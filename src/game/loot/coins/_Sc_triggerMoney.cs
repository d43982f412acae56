namespace Korvan.Game;

/// <summary>Credits the coins that reach the player.</summary>
public sealed class _Sc_triggerMoney : Component
{
    public string tagToCheck = Tags.CashPrize;

    private _Sc_moneyDisplay _sc_moneyDisplay => Require<_Sc_moneyDisplay>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != tagToCheck || other.Get<_Sc_moneyPickUp>() is not { looted: false } coin)
            return;
        var (crebuks, nanites, feraille) = coin.Worth;
        _Sc_moneyManager.instance.addMoney(crebuks, nanites, feraille, Multiplier: !coin.fromPinata);
        coin.playSound();
        if (nanites > 0 || feraille > 0)
            _sc_moneyDisplay.instantiateTextMoney(
                nanites > 0 ? Currency.Nanites : Currency.Feraille,
                1,
                coin.Entity,
                add: true,
                recycle: false
            );
        coin.Require<_Sc_moneyMovement>().getMoney(feraille > 0);
    }
}
