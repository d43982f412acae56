namespace Korvan.Content;

/// <summary>Keeps its object, a child of a Korvan's gun, on the tip of the barrel as that kicks up and back.</summary>
public sealed class BarrelTip(Rig gun) : Component
{
    /// <summary>From the elbow to the tip, against the way to the barrel's pivot.</summary>
    private const float TipShare = 2.2f;

    protected override void OnPose()
    {
        var breech = gun.PlaceOf("weapon");
        var bore = gun.PlaceOf("barrel") - breech;
        (Entity.LocalPosition, Entity.LocalAngle) = (breech + bore * TipShare, bore.Angle());
    }
}
