/*
 * Remembers the last checkpoint touched and, on Reset, runs a coroutine of about 0.3 s that halts
 * the player, cuts the enemies' behaviour, moves this entity to the checkpoint and sets things
 * going again.
 */
namespace Korvan.Game;

/// <summary>Sends a pilot who is hit in the tutorial back to the last marked checkpoint, once.</summary>
public sealed class _Sc_CheckPointSystem : Component
{
    private Entity? lastCheckPoint;
    private bool canReset = true;

    public void Reset()
    {
        if (lastCheckPoint == null || !canReset)
            return;
        // Cleared before the coroutine starts, so that a second call cannot run another beside it.
        canReset = false;
        Run(Resetting(lastCheckPoint));
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != Tags.Checkpoint)
            return;
        Log.Info("detectCP");
        lastCheckPoint = other.Entity;
    }

    private IEnumerator<Wait> Resetting(Entity checkpoint)
    {
        var hub = ThePlayer.Hub;
        var _resetEnemies = checkpoint.Get<_Sc_ResetEnemies>();
        hub.sc_dash.stopDashDeath();
        ThePlayer.StandStill();
        ThePlayer.Animation.checkIdle();
        hub.StopMove();
        hub.Stun(0.27f);
        _resetEnemies?.cutBehavior();
        yield return Wait.Seconds(0.2f);

        _Sc_DamageBorderScreen.instance.stopCloseDeath();
        // Enemies are put back while their behaviour is cut; it restarts only after the teleport.
        _resetEnemies?.resetPositionsAndStats();
        Physics.Teleport(Entity, checkpoint.Position);
        yield return Wait.Seconds(0.1f);

        hub.Enabled = true;
        _resetEnemies?.restartBehavior();
    }
}
