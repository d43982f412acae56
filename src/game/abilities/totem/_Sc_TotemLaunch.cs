namespace Korvan.Game;

/// <summary>Plants a totem beside the player.</summary>
public sealed class _Sc_TotemLaunch : Component
{
    public Entity totemSpawnPoint = null!;

    public float releaseDelay;
    public float baseDamage;
    public float canExplo = 1;
    public float canStun = 1;
    public float canDot = 1;
    public float canBleed = 1;
    public float canElec = 1;
    public float canGel = 1;
    public float canCharm = 1;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        instantiate();
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private void instantiate()
    {
        if (Effects.Place<_Sc_Totem>(EffectTags.TotemPrefab, totemSpawnPoint.Position) is not { } totem)
            return;
        totem.setStats(releaseDelay, baseDamage, canExplo, canStun, canDot, canBleed, canElec, canGel, canCharm);
        totem.Activation();
    }
}
