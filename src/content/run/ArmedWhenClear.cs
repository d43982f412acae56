namespace Korvan.Content;

/// <summary>Holds a way out's trigger off until it has appeared and the player is not on it, so that nobody leaves by chance.</summary>
public sealed class ArmedWhenClear : Component
{
    private const float AppearSeconds = 1;
    private const float Clearance = 8;

    protected override void OnEnabled() => Run(Arming(Require<Collider>()));

    private IEnumerator<Wait> Arming(Collider trigger)
    {
        trigger.Enabled = false;
        yield return Wait.Seconds(AppearSeconds);
        while (!Sc_Cerveau.Exists || Entity.DistanceTo(Sc_Cerveau.instance.Entity) < Clearance)
            yield return Wait.Frame;
        trigger.Enabled = true;
    }
}
