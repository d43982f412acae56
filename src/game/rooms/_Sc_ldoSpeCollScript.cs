namespace Korvan.Game;

/// <summary>A set piece that reacts to the player's shots.</summary>
public class _Sc_ldoSpeCollScript : Component
{
    [Unbuilt]
    public virtual void onLdoSpeHit() { }
}
