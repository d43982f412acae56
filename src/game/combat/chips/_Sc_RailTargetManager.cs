namespace Korvan.Game;

/// <summary>Collects the marks that rail shots leave, then has one fast shot fired along them.</summary>
public sealed class _Sc_RailTargetManager : Singleton<_Sc_RailTargetManager>
{
    public const int Idle = 0;
    public const int Collecting = 1;
    public const int Firing = 2;
    private const float SafetyTime = 10;

    /// <summary>Seconds from the first mark to the shot, which also waits for the end of a dash.</summary>
    public float railStartUp;

    /// <summary>A mark nearer than this to the last one is not laid.</summary>
    public float minimumDistance;

    public readonly List<Entity> railTarget = [];
    public int railState;

    // Not kept in the hub's primary attack, which must stay the one that holds the weapon.
    private Sc_basicAttack? shooter;

    public void createNewRailMark(Vector2 newPosition, Sc_basicAttack? newAttk)
    {
        if (
            railState == Firing
            || (railTarget is [.., var last] && Vector2.Distance(last.Position, newPosition) < minimumDistance)
        )
            return;
        if (Effects.Play(EffectTags.RailMark, newPosition) is not { } mark)
            return;
        if (railTarget.Count == 0)
            mark.Get<_Sc_RailMarkAnimState>()?.manualStart();
        updateList(mark, newAttk);
    }

    public void updateList(Entity newTarget, Sc_basicAttack? newAttk)
    {
        if (newAttk != null)
            shooter = newAttk;
        railTarget.SetListed(newTarget, true);
        if (railState == Idle)
            Run(Collect());
    }

    /// <summary>The mark after the given one, which becomes the only one that can be struck; null after the last.</summary>
    public Entity? getDestination(int currentDestination)
    {
        int next = currentDestination + 1;
        if (next >= railTarget.Count)
            return null;
        for (int i = 0; i < railTarget.Count; i++)
            railTarget[i].Require<CircleCollider>().Enabled = i == next;
        return railTarget[next];
    }

    /// <summary>The rail shot has ended. Marks that are already being collected for the next one stay.</summary>
    public void EndRun()
    {
        if (railState == Firing)
            clearList();
    }

    public void clearList()
    {
        StopAll();
        foreach (var mark in railTarget)
            mark.SetActive(false);
        railTarget.Clear();
        railState = Idle;
    }

    private IEnumerator<Wait> Collect()
    {
        railState = Collecting;
        yield return Wait.Seconds(railStartUp);
        // No gun fires during a dash, and the marks would be lost.
        while (Sc_Cerveau.instance.sc_dash.dashing)
            yield return Wait.Frame;
        railState = Firing;
        var attack = shooter != null ? shooter : Sc_Cerveau.instance.sc_player_fire;
        if (attack != null && railTarget.Count >= 2)
        {
            attack.createRailBullet(railTarget[0]);
            yield return Wait.Seconds(SafetyTime);
        }
        clearList();
    }
}
