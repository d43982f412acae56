namespace Korvan.Game;

/// <summary>A terminal that starts its room's fight, and pays when that is over.</summary>
public abstract class Trial : SetPiece
{
    private static readonly Wait BetweenPrizes = Wait.Seconds(0.25f);

    public _Sc_TriggerSalleEnemies? triggerSalle;
    public Animator ldoAnimator = null!;
    public Entity fxParent = null!;
    public List<Entity> rewardSpawnPoints = [];
    public _Sc_audioEvent? spawnSound;

    public override void Interact()
    {
        if (TryBeginUse())
            Run(activationCorou());
    }

    /// <summary>Called by the room when its fight ends.</summary>
    public abstract void reward();

    protected abstract IEnumerator<Wait> activationCorou();

    protected void PlayEffect(string tag) => Effects.Play(tag, fxParent.Position);

    /// <summary>Throws a prize southwards from each reward point in turn, of any of three kinds and any rarity.</summary>
    protected IEnumerator<Wait> ThrowingPrizes(string[] kinds)
    {
        foreach (var point in rewardSpawnPoints)
        {
            spawnSound.PlayAt(Position);
            string kind = Rng.Rules.Pick(kinds);
            int rarity = Rng.Rules.Range(Rarity.Common, Rarity.Legendary + 1);
            Loot.Place(kind, point.Position, rarity)?.Get<_Sc_pickUpMovement>()?.chestMovement(new(0, -1));
            yield return BetweenPrizes;
        }
    }
}
