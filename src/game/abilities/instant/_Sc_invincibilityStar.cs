namespace Korvan.Game;

/// <summary>Makes the body that launched it invincible for a time, and rides on it meanwhile.</summary>
public sealed class _Sc_invincibilityStar : Component
{
    public float invincibilityTime;

    private Entity? charParent;

    protected override void OnStart()
    {
        charParent = Get<_Sc_abilityGetInfo>()?.character;
        Entity.SetParent(charParent);
        Protect(true);
        Entity.Destroy(invincibilityTime);
    }

    protected override void OnDestroyed() => Protect(false);

    private void Protect(bool isInvincible)
    {
        if (charParent == null)
            return;
        charParent.Get<_Sc_CharaHealthOpti>()?.invincibilityStar = isInvincible;
        charParent.Get<_Sc_piloteHealth>()?.invincibilityStar = isInvincible;
    }
}
