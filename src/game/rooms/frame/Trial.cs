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

    /// <summary>Throws an item southwards.</summary>
    /// <param name="objType">The tag of its pool.</param>
    protected void spawnReward(string objType, int rarityType, Entity spawnPoint)
    {
        spawnSound.PlayAt(Position);
        Loot.Place(objType, spawnPoint.Position, rarityType)?.Get<_Sc_pickUpMovement>()?.chestMovement(new(0, -1));
    }

    protected abstract IEnumerator<Wait> activationCorou();

    protected void PlayEffect(string tag) => Effects.Play(tag, fxParent.Position);

    /// <summary>Throws a prize from each reward point in turn, of any of three kinds and any rarity.</summary>
    protected IEnumerator<Wait> ThrowingPrizes(string[] kinds)
    {
        foreach (var point in rewardSpawnPoints)
        {
            spawnReward(Rng.Rules.Pick(kinds), Rng.Rules.Range(Rarity.Common, Rarity.Legendary + 1), point);
            yield return BetweenPrizes;
        }
    }
}
