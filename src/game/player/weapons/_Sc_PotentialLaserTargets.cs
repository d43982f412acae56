namespace Korvan.Game;

/// <summary>The live enemies, among which lasers and splitting shots pick their targets.</summary>
public sealed class _Sc_PotentialLaserTargets : Component
{
    private const float backFromExileTime = 0.1f;

    private readonly List<Entity> tragetList = [];

    public void UpadateTargetLis(Entity newTarget, bool add)
    {
        if (!add)
            tragetList.Remove(newTarget);
        else if (!tragetList.Contains(newTarget))
            tragetList.Add(newTarget);
    }

    public void clearAllTargets() => tragetList.Clear();

    /// <summary>The point to aim at on a random enemy, which sits out the next moment so that picks spread.</summary>
    public Entity? getRandomtarget()
    {
        tragetList.RemoveAll(static enemy => enemy == null);
        if (tragetList.Count == 0)
            return null;
        var picked = Rng.Rules.Pick(tragetList);
        UpadateTargetLis(picked, add: false);
        Run(reintegration(picked));
        return picked.Get<_Sc_CharaHealthOpti>()?.personalMark ?? picked;
    }

    protected override void OnDestroyed() => clearAllTargets();

    private IEnumerator<Wait> reintegration(Entity exiled)
    {
        yield return Wait.Seconds(backFromExileTime);
        if (exiled != null && exiled.Get<_Sc_CharaHealthOpti>() is { currentHealth: > 0 })
            UpadateTargetLis(exiled, add: true);
    }
}
