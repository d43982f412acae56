namespace Korvan.Game;

/// <summary>Throws a coin out, then flies it to the player.</summary>
public sealed class _Sc_moneyMovement : LooseMotion
{
    private const float WindUpDelay = 0.85f;
    private const float FlightDelay = 1;

    public Vector2 attractScale;
    public Vector2 attractScale2;
    public float moneySpeed = 100;
    public bool hasMovement = true;

    private bool startGoToPlayer;
    private bool isGoingToPlayer;

    protected override void OnStep()
    {
        if (!hasMovement)
            return;
        if (isGoingToPlayer)
        {
            PullToPlayer(moneySpeed);
            Entity.LocalScale = Maths.Lerp(Entity.LocalScale, attractScale2, 0.35f);
        }
        else if (startGoToPlayer)
            Entity.LocalScale = Maths.Lerp(Entity.LocalScale, attractScale, 0.3f);
    }

    public void ManualStart(bool fromPinata)
    {
        StopAll();
        Entity[PickupLayout.Coin.Visual].Active = true;
        isGoingToPlayer = startGoToPlayer = false;
        RunAfter(WindUpDelay, () => startGoToPlayer = true);
        RunAfter(FlightDelay, TakeOff);
        Entity.LocalScale = baseScale;
        Require<_Sc_moneyPickUp>().manualStart(fromPinata);
        Push();
    }

    /// <summary>Plays the effect of being collected.</summary>
    public void getMoney(bool feraille)
    {
        if (feraille)
            Effects.Play(EffectTags.FeraillePickUpFx, Position);
        else if (hasMovement)
            Effects.Play(EffectTags.MoneyPick, Sc_Cerveau.instance.Position);
        else
            Effects.Play(EffectTags.NanitePickUpFx, Position);
    }

    private void TakeOff()
    {
        isGoingToPlayer = true;
        if (Entity[PickupLayout.Coin.Trail].TryGet(out Emitter? trailParticle))
            trailParticle.Play();
    }
}
