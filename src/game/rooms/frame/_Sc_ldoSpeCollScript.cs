namespace Korvan.Game;

/// <summary>A set piece that the player's shots report their hits to. Its collider is tagged <see cref="Tags.LdoSpe"/>.</summary>
public abstract class _Sc_ldoSpeCollScript : Component
{
    public abstract void onLdoSpeHit();
}
