namespace Korvan.Game;

/// <summary>Dedavu's blast. Child 0 marks its ground beforehand, and child 1 while it hurts.</summary>
public sealed class _Sc_DedavuExplo : PlayerHazard
{
    public float startUp;

    /// <summary>Seconds from the effect to the hit.</summary>
    public float startHitBox;

    public float lifeTime;

    /// <summary>Shows the two marks.</summary>
    public bool debug = true;

    /// <summary>The effect's pool. It cannot be the one that this object comes from.</summary>
    public string burstFx = Effects.None;

    public void ManualStart() => Run(Explode());

    protected override void OnDeactivated() => Show(warning: false, hurting: false);

    private IEnumerator<Wait> Explode()
    {
        Show(warning: true, hurting: false);
        yield return Wait.Seconds(startUp);
        if (Effects.IsNamed(burstFx))
            Effects.PlayAt(burstFx, Entity);
        yield return Wait.Seconds(startHitBox);
        Show(warning: false, hurting: true);
        yield return Wait.Seconds(lifeTime);
        Entity.Active = false;
    }

    private void Show(bool warning, bool hurting)
    {
        (Entity[0].Active, Entity[1].Active) = (debug && warning, debug && hurting);
        Require<Collider>().Enabled = hurting;
    }
}
