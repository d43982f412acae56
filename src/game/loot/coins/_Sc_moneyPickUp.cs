namespace Korvan.Game;

/// <summary>What a coin is worth, and whether it can be collected.</summary>
public sealed class _Sc_moneyPickUp : Component
{
    private static readonly Wait activateCollWFS = Wait.Seconds(0.3f);
    private static readonly Wait audioWFS = Wait.Seconds(1);

    public int crebuksValue;
    public int nanitesValue;
    public int ferailleValue;

    /// <summary>Each drop adds a whole number below this to the coin's value.</summary>
    public int randomRange = 25;
    public _Sc_audioEvent? pickUpSound;
    public SoundSource? myAudioSource;
    public bool looted;
    public bool fromPinata;

    private CircleCollider myCollider = null!;
    private _Sc_moneyMovement _sc_moneyMovement = null!;
    private bool hasBeenDropped;

    /// <summary>The values rolled for this drop.</summary>
    public (int Crebuks, int Nanites, int Feraille) Worth { get; private set; }

    protected override void OnCreated()
    {
        (myCollider, _sc_moneyMovement) = (Require<CircleCollider>(), Require<_Sc_moneyMovement>());
        myCollider.Enabled = _sc_moneyMovement.Enabled = false;
    }

    // A coin that was laid down from a template has nobody to start it.
    protected override void OnStart()
    {
        if (!hasBeenDropped)
            manualStart(fromPinata: false);
    }

    public void manualStart(bool fromPinata)
    {
        StopAll();
        this.fromPinata = fromPinata;
        hasBeenDropped = true;
        myCollider.Enabled = looted = false;
        Worth = (RollOn(crebuksValue), RollOn(nanitesValue), RollOn(ferailleValue));
        RunAfter(activateCollWFS, () => myCollider.Enabled = _sc_moneyMovement.Enabled = true);
    }

    public void playSound()
    {
        pickUpSound.PlayAt(Position, lifetime: 5);
        destroy();
    }

    public void destroy()
    {
        StopAll();
        looted = true;
        Entity[PickupLayout.Coin.Visual].Active = false;
        _sc_moneyMovement.Enabled = false;
        if (myAudioSource != null)
            RunAfter(audioWFS, () => Entity.Active = false);
        else
            Entity.Active = false;
    }

    private int RollOn(int value) => value > 0 ? value + Rng.Rules.Range(0, randomRange) : value;
}
