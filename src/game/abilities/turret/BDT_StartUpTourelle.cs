namespace Korvan.Game;

/// <summary>Succeeds once the turret has unfolded.</summary>
public sealed class BDT_StartUpTourelle : Node
{
    protected override NodeStatus OnUpdate() => SuccessIf(Owner.Require<_Sc_tourelleCerveau>().canShoot);
}
