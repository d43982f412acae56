/*
 * Places each weapon whose flag is set, starts it with the owner's health and enters it in the
 * owner's _Sc_ResetSatelites, through which it can be cancelled later. The flags are independent,
 * so one run can launch several weapons. If no weapon could be placed, its branch is skipped
 * without an error.
 */
namespace Korvan.Game;

/// <summary>Summons any of Vored's great sword, sword and hammer.</summary>
public sealed class BDT_VoredLaunchEspadon : AiAction
{
    public bool launchEspadon;
    public bool launchSword;
    public bool launchHammer;
    public Entity espadonSpawnPoint = null!;
    public Entity swordSpawnPoint = null!;
    /// <summary>
    /// Holds one weapon at a time: with several flags set, it ends up with the last one placed, in
    /// the order espadon, sword, hammer.
    /// </summary>
    public Shared<Entity?> lastWeapon = new();
    public Shared<Entity?> target = new();
    public bool isPhase2;

    private _Sc_ResetSatelites Registry => Owner.Require<_Sc_ResetSatelites>();

    protected override void Act()
    {
        if (
            launchEspadon
            && Summon<_Sc_VoredEspadon>(EffectTags.Espadon, EffectTags.Espadon2, espadonSpawnPoint) is { } espadon
        )
        {
            // Only the espadon is made a child of its spawn point; the other two are just placed
            // at a position.
            espadon.Entity.SetParent(espadonSpawnPoint);
            espadon.ManualStart(Health);
            Registry.setObject(newEspadon: espadon);
        }
        if (
            launchSword
            && Summon<_Sc_VoredSword>(EffectTags.Sword, EffectTags.SwordPhase2, swordSpawnPoint) is { } sword
        )
        {
            sword.ManualStart(Health, target.Value);
            Registry.setObject(newSword: sword);
        }
        // The hammer appears at the target, or at the player when there is no target.
        if (
            launchHammer
            && Summon<_Sc_VoredHammer>(EffectTags.Hammer, EffectTags.HammerPhase2, FallingWeapon.OrPlayer(target.Value))
                is { } hammer
        )
        {
            hammer.ManualStart(Health, target.Value);
            Registry.setObject(newHammer: hammer);
        }
    }

    private T? Summon<T>(string firstPhase, string secondPhase, Entity place)
        where T : VoredWeapon
    {
        // On null, lastWeapon keeps its former value.
        var weapon = Effects.Place<T>(isPhase2 ? secondPhase : firstPhase, place.Position);
        if (weapon != null)
            lastWeapon.Value = weapon.Entity;
        return weapon;
    }
}
