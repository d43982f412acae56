namespace Korvan.Game;

/// <summary>An arc of lightning that hurts the pilot.</summary>
public sealed class _Sc_ArcEnemyColl : Component
{
    protected override void OnTriggerEnter(Collider other) => other.HurtPilot();
}
