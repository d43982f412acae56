namespace Korvan.Game;

/// <summary>Notes that Intios has run into a wall or a door. His tree clears the note.</summary>
public sealed class _Sc_intiosWallDetector : Component
{
    public string? wallTag;
    public string? doorTag;
    public bool hitAWall;

    protected override void OnTriggerEnter(Collider other) =>
        hitAWall |= other.Entity.Tag == wallTag || other.Entity.Tag == doorTag;
}
