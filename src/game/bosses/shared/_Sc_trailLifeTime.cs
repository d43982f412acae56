namespace Korvan.Game;

/// <summary>Ends a piece of a trail after its time. A hand withdraws first.</summary>
public sealed class _Sc_trailLifeTime : Component
{
    public float lifeTime;
    public float deathTime;

    protected override void OnStart() => RunAfter(lifeTime, retractcHand);

    public void retractcHand()
    {
        Get<_Sc_zavuvizHandAnimState>()?.SetState(HandStates.Death);
        Entity.Destroy(deathTime);
    }
}
