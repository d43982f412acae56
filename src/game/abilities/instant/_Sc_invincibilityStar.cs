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
        Protect(isInvincible: true);
        Entity.Destroy(invincibilityTime);
    }

    // With a shortened cooldown two stars overlap, and the first must not end the second's protection.
    protected override void OnDestroyed()
    {
        if (charParent != null && !charParent.GetAllInChildren<_Sc_invincibilityStar>().Exists(star => star != this))
            Protect(isInvincible: false);
    }

    private void Protect(bool isInvincible)
    {
        if (charParent == null)
            return;
        charParent.Get<_Sc_CharaHealthOpti>()?.invincibilityStar = isInvincible;
        charParent.Get<_Sc_piloteHealth>()?.invincibilityStar = isInvincible;
    }
}
