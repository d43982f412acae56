namespace Korvan.Game;

/// <summary>Pops an orb of energy out and, with the right passive, draws it to the player.</summary>
public sealed class _Sc_psymRemainsMovement : LooseMotion
{
    private const float AttractionDelay = 1;

    public float moneySpeed = 100;
    public float greatStrenght = 2;

    /// <summary>Makes the next push, and only that one, a strong one.</summary>
    public bool useGreatStrenght;

    private bool isGoingToPlayer;

    protected override void OnStep()
    {
        if (isGoingToPlayer && Passive.Has(Passive.E033))
            PullToPlayer(moneySpeed);
    }

    public void ManualStart(bool hasMovement)
    {
        StopAll();
        Tweens.Kill(Entity);
        isGoingToPlayer = false;
        RunAfter(AttractionDelay, () => isGoingToPlayer = true);
        Entity.LocalScale = baseScale;
        Entity.ShakeScale(0.75f, strength: 1.25f, vibrato: 15);
        if (hasMovement)
            Push(useGreatStrenght ? greatStrenght : 1);
        useGreatStrenght = false;
    }

    /// <summary>Ends the orb in a flash, whether it was collected or has run out.</summary>
    public void getEnergy()
    {
        Effects.PlayAt(EffectTags.PsymRemainPickUpFx, Entity);
        isGoingToPlayer = false;
        Entity.Active = false;
    }
}
