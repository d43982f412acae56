namespace Korvan.Game;

/// <summary>Moves the camera to the boss, back to the player, or out to the arena.</summary>
public sealed class BDT_BossSetCam : AiAction
{
    public float stunTime;
    public bool centerOnPlayer;
    public bool callDezoomBoss;

    private _Sc_playerInFA FightArea => Owner[EnemyLayout.FightArea].Require<_Sc_playerInFA>();

    protected override void Act()
    {
        if (centerOnPlayer)
            FightArea.resetCameraPos();
        else if (callDezoomBoss)
            _Sc_camera.instance.startRoomCamBoss = true;
        else
            FightArea.changeCameraPos(stunTime);
    }
}
