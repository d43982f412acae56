namespace Korvan.Game;

/// <summary>Whether the line of a charge meets something with one of two tags.</summary>
public sealed class BDT_IntiosCharge : AiCondition
{
    public float laserRange;
    public Shared<Entity?> spawnPoint = new();
    public string? tagToDetect;
    public string? tagToDetect2;
    public LayerMask myLayerMask = LayerMask.None;

    protected override bool Holds() =>
        Probe.Ahead(spawnPoint.Value!, laserRange, myLayerMask).HasTag(tagToDetect, tagToDetect2);
}
