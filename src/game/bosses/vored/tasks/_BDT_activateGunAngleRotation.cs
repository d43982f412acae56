namespace Korvan.Game;

/// <summary>Starts or stops the sway of its owner's guns.</summary>
public sealed class _BDT_activateGunAngleRotation : AiAction
{
    public bool activate;

    protected override void Act()
    {
        var sway = Owner[EnemyLayout.Sockets].Require<_Sc_rotateObjectBetweenAngles>();
        if (activate)
            sway.CallRotate();
        else
            sway.StopRotate();
    }
}
