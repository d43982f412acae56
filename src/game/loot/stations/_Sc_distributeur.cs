namespace Korvan.Game;

/// <summary>A vending machine, which delivers one object and then switches itself off.</summary>
public sealed class _Sc_distributeur : Component
{
    public Entity spawnPoint = null!;
    public Template objToSpawn = null!;
    public Template? spawnFxVisual;
    public float fxTime;
    public Animator myAnimator = null!;
    public int useNumber = 1;
    public int crebukPrice = 1;
    public int nanitePrice = 1;
    public _Sc_objectPriceText _sc_crebukPriceText = null!;
    public _Sc_objectPriceText _sc_nanitePriceText = null!;
    public float activationAnimTime;

    public bool canBeUse = true;

    private Price Price => new(crebukPrice, nanitePrice);

    /// <summary>The machine's states, as its animator numbers them.</summary>
    private enum State
    {
        Working = 1,
        Spent,
    }

    protected override void OnStart() => setPriceText();

    public void setPriceText()
    {
        _sc_crebukPriceText.setTextValue(crebukPrice);
        _sc_nanitePriceText.setTextValue(nanitePrice);
        _sc_crebukPriceText.addToList();
        _sc_nanitePriceText.addToList();
    }

    public void disablePriceText() => _sc_crebukPriceText.Entity.Active = _sc_nanitePriceText.Entity.Active = false;

    public void activateDistrib()
    {
        var wallet = _Sc_moneyManager.instance;
        if (!wallet.CanPay(Price))
        {
            SystemMessage.instance.DisplayMessage(SystemMessage.NoCrebuks);
            return;
        }
        if (!canBeUse)
            return;
        wallet.Buy(Price, fromShop: false);
        canBeUse = --useNumber != 0;
        disablePriceText();
        Run(Deliver());
    }

    private IEnumerator<Wait> Deliver()
    {
        myAnimator.SetInt("state", (int)State.Working);
        yield return Wait.Seconds(activationAnimTime);
        myAnimator.SetInt("state", (int)State.Spent);
        spawnFxVisual?.Spawn(spawnPoint.Position);
        yield return Wait.Seconds(fxTime);
        objToSpawn.Spawn(spawnPoint.Position);
        Entity.Active = false;
    }
}
