namespace Korvan.Game;

/// <summary>Centres Vored's sliding beams on his room, and starts them.</summary>
public sealed class BDT_LaserHands : AiAction
{
    public _Sc_VoredHandLasers laserHand = null!;
    public Shared<Entity?> laserHandObject = new();

    protected override void Act()
    {
        laserHand.Entity.Position = Room[RoomLayout.MinionSummoner].Position;
        laserHand.manualStart(Health);
        laserHandObject.Value = laserHand.Entity;
    }
}
