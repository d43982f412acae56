namespace Korvan.Game;

/// <summary>Clears away what a run leaves lying around.</summary>
public sealed class _Sc_ResetObjectsInScene : Singleton<_Sc_ResetObjectsInScene>
{
    public void ResetItems()
    {
        Each<_Sc_moneyPickUp>(coin => coin.destroy());
        Each<_Sc_pickUpMovement>(pickup => pickup.Entity.SetParent(null));
        Each<_Sc_deathType>(death =>
        {
            death.Entity.Parent!.Parent!.SetParent(null);
            death.desactivateEnem();
        });
        Each<_Sc_energiePack>(pack => pack.DestroyObj());
        Each<_Sc_HealthPack>(pack => pack.DestroyObj());
        Each<_Sc_keyCollider>(key => key.destroyObj());
        Each<_Sc_puceObject>(chip => chip.Entity.Active = false);
        Each<_Sc_tacticalAbilityObject>(ability =>
        {
            ability.Entity.SetParent(null);
            ability.destroyChildVisual();
            ability.Entity.Active = false;
        });
        RemoveWhatAbilitiesMade();
        _Sc_TriggerSalleEnemies.RemoveEnemyShots();
        Each<_Sc_spriteRandomAlpha>(mark => mark.Entity.Active = false);
        Each<_Sc_objectPriceText>(label => label.removeS013());
        Each<_Sc_weaponObject>(weapon => weapon.disable());
    }

    private static void RemoveWhatAbilitiesMade()
    {
        Each<_Sc_tourelleCerveau>(turret => turret.Entity.Active = false);
        Each<_Sc_shield>(dome => dome.Entity.Active = false);
        Each<_Sc_leurreCerveau>(decoy => decoy.Entity.Destroy());
        Each<_Sc_miniKazeCerveau>(minion => minion.Entity.Destroy());
        Each<_Sc_slowZone>(hourglass => hourglass.Entity.Destroy());
        Each<_Sc_DeathOrb>(orb => orb.Entity.Parent!.Destroy());
    }

    private static void Each<T>(Action<T> reset)
        where T : Component => Scene.All<T>(includeInactive: true).ForEach(reset);
}
