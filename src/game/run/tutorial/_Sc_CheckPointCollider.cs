namespace Korvan.Game;

/// <summary>A place to which a death in the tutorial returns. Each counts once.</summary>
public sealed class _Sc_CheckPointCollider : Component
{
    /// <summary>Raised with the sibling index of the checkpoint's parent.</summary>
    public static Action<int>? OnCheckpoint;

    public Entity PlayerSpawnPoint = null!;

    /// <summary>The fight that a respawn here starts over.</summary>
    public _Sc_TriggerSalleEnemies? _salleEnm;

    public Entity SpawnPoint => PlayerSpawnPoint;

    public _Sc_TriggerSalleEnemies? Enemies => _salleEnm;

    public void SetCheckpoint()
    {
        OnCheckpoint?.Invoke(Entity.Parent!.SiblingIndex);
        _Sc_PlayerRespawnManager.instance.setNewCheckPoin(PlayerSpawnPoint, _salleEnm);
        Entity.Active = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsPlayer() && other.Entity.GetInParents<_Sc_piloteHealth>() != null)
            SetCheckpoint();
    }

    protected override void OnDestroyed() => OnCheckpoint = null;
}
