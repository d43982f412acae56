namespace Korvan.Game;

/// <summary>The patch of ground that a tambourin strikes, which hurts the pilot for an instant.</summary>
public sealed class _Sc_tambourinAoe : Component, IEnemyHazard
{
    private const float Instant = 0.1f;

    public bool canDot;

    private _Sc_CharaHealthOpti? _sourceEnm;

    public _Sc_CharaHealthOpti? Attacker => _sourceEnm;

    public void manualStart(_Sc_CharaHealthOpti? source)
    {
        _sourceEnm = source;
        Run(Strike(Require<CapsuleCollider>()));
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == Tags.Player)
            Log.Info("Contact_Palyer");
        this.HurtPilot(other, new() { isDot = canDot });
    }

    private static IEnumerator<Wait> Strike(Collider area)
    {
        area.Enabled = false;
        yield return Wait.Seconds(Instant);
        area.Enabled = true;
        yield return Wait.Seconds(Instant);
        area.Enabled = false;
    }
}
