namespace Korvan.Game;

/// <summary>Moves the camera to the boss, back to the player, or out to the arena.</summary>
public sealed class BDT_BossSetCam : AiAction
{
    public float stunTime;
    public bool centerOnPlayer;
    public bool callDezoomBoss;

    private _Sc_playerInFA _Sc_playerInFa => Owner[EnemyLayout.FightArea].Require<_Sc_playerInFA>();

    protected override void Act()
    {
        if (centerOnPlayer)
            _Sc_playerInFa.resetCameraPos();
        else if (callDezoomBoss)
            _Sc_camera.instance.startRoomCamBoss = true;
        else
            _Sc_playerInFa.changeCameraPos(stunTime);
    }
}
