namespace Korvan.Game;

/// <summary>Colours the laser's warning line, shows or hides it, or fires the laser.</summary>
public sealed class BDT_launchLaserEnemy : AiAction
{
    public bool setColour;
    public bool goRed;
    public bool signSetter;
    public bool canSign;
    public bool canDot;

    protected override void Act()
    {
        var laser = Owner.Require<_Sc_enemyLaser>();
        if (setColour)
        {
            laser.setSignColo(goRed);
        }
        else if (signSetter)
        {
            laser.callSign(canSign);
        }
        else
        {
            laser.canDot = canDot;
            laser.createLaser();
        }
    }
}
