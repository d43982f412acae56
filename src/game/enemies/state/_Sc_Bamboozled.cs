namespace Korvan.Game;

/// <summary>The mark of an enemy that chases a decoy instead of the player.</summary>
public sealed class _Sc_Bamboozled : Component
{
    public bool isBambozled;
    public Entity? leurretarget;

    public void setTarget(Entity decoy) => (leurretarget, isBambozled) = (decoy, true);

    public void cleanTarget() => (leurretarget, isBambozled) = (null, false);
}
