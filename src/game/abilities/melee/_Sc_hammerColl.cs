namespace Korvan.Game;

/// <summary>The brief area of a hammer stomp. The enemies that touch it read their damage here.</summary>
public sealed class _Sc_hammerColl : Component
{
    private static readonly Wait delayDisableWFS = Wait.Seconds(0.1f);

    public float damage;
    public float damageMultiplier;

    /// <summary>The percentage of health at or below which the multiplier applies.</summary>
    public float lifeValue;

    public void manualStart()
    {
        Require<CircleCollider>().Enabled = true;
        RunAfter(delayDisableWFS, () => Entity.Parent!.Active = false);
    }

    protected override void OnCreated() => Require<CircleCollider>().Enabled = false;
}
