namespace Korvan.Tests;

/// <summary>A pilot in an empty room, and the few things that every loot test does there.</summary>
public abstract class LootTest : IDisposable
{
    protected static readonly Vector2 Beside = new(2, 0);

    protected readonly Host host = new();

    protected static _Sc_moneyManager Wallet => _Sc_moneyManager.instance;
    protected static Sc_Cerveau Player => Sc_Cerveau.instance;
    protected static _Sc_RealAchievementsToSave Achievements => _Sc_RealAchievementsToSave.instance;
    protected static string Message => SystemMessage.instance.activeMessage;

    public void Dispose()
    {
        host.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Lays a pickup down beside the player, and waits until it is selected.</summary>
    protected PricedPickUp Lay(string pool, bool priced = false, Vector2? at = null)
    {
        var pickup = Loot.Place(pool, at ?? Beside)!.GetInChildren<PricedPickUp>()!;
        if (priced)
            pickup.Sell();
        host.Frames(4);
        return pickup;
    }

    protected void Press(string action = "Interact")
    {
        host.Input.Tap(action);
        host.Frames(3);
    }

    protected void Recycle() => host.Hold("Recycle");
}
