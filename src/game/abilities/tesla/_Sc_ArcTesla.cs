namespace Korvan.Game;

/// <summary>A pylon. It draws an arc to each older pylon near it, which gives that one a fresh life.</summary>
public sealed class _Sc_ArcTesla : Component
{
    public float lifeTime = 5;
    public float radiusSphere;

    private float damage;
    private bool killBullets;

    /// <summary>The older pylons that this one linked to.</summary>
    private readonly List<teslaPike> neighbours = [];

    /// <summary>The newer pylons that linked to this one.</summary>
    private readonly List<_Sc_ArcTesla> linkedTeslaPike = [];
    private bool isDead;

    private readonly List<Collider> hitColliders = [];
    private _Sc_arcTeslaLaunch _teslaLaunch = null!;
    private Sequence lifestartCoroutine;

    private _Sc_ArcTeslaCollider _footAoe => Entity[0].Require<_Sc_ArcTeslaCollider>();

    private _sc_ArcTeslaAnimState _arcTeslaAnimState => Require<_sc_ArcTeslaAnimState>();

    private Entity arcOrigin => Entity[0][0];

    private Entity fxSolo => Entity[2];

    private Entity fxlinked => Entity[3];

    public void setStats(float damageSent, bool killBulletsSent) =>
        (damage, killBullets) = (damageSent, killBulletsSent);

    public void manualStart(_Sc_arcTeslaLaunch launch)
    {
        _teslaLaunch = launch;
        fxSolo.Active = fxlinked.Active = false;
        DropArcs();
        Effects.PlayAt(EffectTags.TeslaSpawnFx, Entity);
        _arcTeslaAnimState.setRandomFacing();
        _arcTeslaAnimState.setState(0);
        RunAfter(0.222f, Open);
        (_footAoe.damage, _footAoe.killBullets) = (damage, false);
        isDead = false;
        linkedTeslaPike.Clear();
        detectNeighbourTesla();
        resetCoroutine();
    }

    public void addLinkedPike(_Sc_ArcTesla pike)
    {
        ShowLinked(true);
        linkedTeslaPike.Add(pike);
    }

    public void removeLink(_Sc_ArcTesla pike)
    {
        int index = neighbours.FindIndex(neighbour => neighbour.pikeTransform == pike);
        if (index < 0)
            return;
        Drop(neighbours[index]);
        neighbours.RemoveAt(index);
    }

    public void resetCoroutine()
    {
        Stop(lifestartCoroutine);
        lifestartCoroutine = RunAfter(lifeTime, Expire);
    }

    public void death()
    {
        if (isDead)
            return;
        isDead = true;
        foreach (var pike in linkedTeslaPike)
            pike.removeLink(this);
        DropArcs();
        Effects.PlayAt(EffectTags.TeslaEndFx, Entity);
        Entity.Active = false;
    }

    private void Expire()
    {
        _teslaLaunch.removePike(this);
        death();
    }

    private void Open()
    {
        _arcTeslaAnimState.setState(1);
        ShowLinked(neighbours.Count > 0 || linkedTeslaPike.Count > 0);
    }

    private void ShowLinked(bool isLinked) => (fxSolo.Active, fxlinked.Active) = (!isLinked, isLinked);

    private void detectNeighbourTesla()
    {
        Physics.OverlapCircle(Position, radiusSphere, hitColliders);
        foreach (var found in hitColliders)
        {
            if (found.Entity.Tag != Tags.Pike || found.Entity.Parent == Entity)
                continue;
            var neighbour = found.Entity.Parent!.Require<_Sc_ArcTesla>();
            neighbour.addLinkedPike(this);
            neighbours.Add(new(neighbour, DrawArc(neighbour)));
        }
    }

    private Entity? DrawArc(_Sc_ArcTesla neighbour)
    {
        if (Effects.Place<_Sc_ArcTeslaCollider>(EffectTags.TeslaLinkObj, Position, Entity.Angle, Entity) is not { } arc)
            return null;
        (arc.damage, arc.killBullets) = (damage, killBullets);
        var (from, to) = (arcOrigin.Position, neighbour.arcOrigin.Position);
        arc.Require<EdgeCollider>().SetWorldPoints(from, to);
        arc.Require<LineRenderer>().SetPoints(from, (from + to) / 2, to);
        neighbour.resetCoroutine();
        return arc.Entity;
    }

    private void DropArcs()
    {
        neighbours.ForEach(Drop);
        neighbours.Clear();
    }

    private static void Drop(teslaPike link)
    {
        if (link.pikeLink == null)
            return;
        link.pikeLink.Active = false;
        link.pikeLink.SetParent(null);
    }

    /// <summary>A neighbour, and the arc to it if the pool had one.</summary>
    public sealed record teslaPike(_Sc_ArcTesla pikeTransform, Entity? pikeLink);
}
