namespace Korvan.Game;

/// <summary>Makes one of Azimech's drones tremble.</summary>
public sealed class BDT_azimechDroneCallShake : AiAction
{
    protected override void Act() => Owner.Require<_Sc_DroneAzimechShakeScale>().manualStart();
}
