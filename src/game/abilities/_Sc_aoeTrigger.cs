namespace Korvan.Game;

/// <summary>Marks the part of a body that stands in zones. The zones do the work themselves.</summary>
public sealed class _Sc_aoeTrigger : Component
{
    public bool inZone;

    public Entity? characterParent;
    public Entity? playerParent;
    public bool charIsActif;

    /// <summary>Called when the active body changes. A heal starts again only when the body enters a zone anew.</summary>
    public void relaunchHeal() { }

    protected override void OnStart() => (characterParent, playerParent) = (Entity.Parent, Entity.Root);
}
