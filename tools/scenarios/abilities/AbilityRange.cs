/*
 * Sets up a room for trying tactical abilities: the constructor enters the player, records Home,
 * adds sleeping enemies and aims right. An ability then comes either from PickUp, which goes
 * through a real pickup and the interact action, or from Equip, which hands it straight to the
 * launcher. Launch uses it through the input, and DamageDealt tells what the enemies have lost
 * since the start.
 */
namespace Korvan.Tools;

/// <summary>A real room in which the pilot aims to the right, at sturdy enemies that stand still.</summary>
public sealed class AbilityRange
{
    public const float EnemyHealth = 5000;

    private readonly Host host;

    public AbilityRange(Host host, params ReadOnlySpan<Vector2> enemyOffsets)
    {
        this.host = host;
        Arena = host.StartArena(0, "fight-hall", enter: false);
        Arena.Enter(new(-14, 0));
        Home = Player.Position;
        foreach (var offset in enemyOffsets)
        {
            var enemy = Arena.AddEnemy(Roster.Cantor, offset, awake: false);
            // Both values are raised together, so an enemy begins at full health and DamageDealt
            // can count down from EnemyHealth. With two enemies at 4900 and 5000 it gives 100.
            enemy.currentHealth = enemy.maxhealth = EnemyHealth;
            Enemies.Add(enemy);
        }
        Aim(Vector2.UnitX);
    }

    public Arena Arena { get; }

    /// <summary>Where the pilot began.</summary>
    public Vector2 Home { get; }

    public List<_Sc_CharaHealthOpti> Enemies { get; } = [];

    public Sc_Cerveau Player => Arena.Player;

    public _Sc_tacticalAbilityLauncher Launcher => Player._sc_tacticalAbilityLauncher;

    public float DamageDealt => Enemies.Sum(enemy => EnemyHealth - enemy.currentHealth);

    public void Aim(Vector2 direction)
    {
        host.PointAt(direction * 20);
        host.Seconds(0.3f);
    }

    /// <summary>Lays the ability at the pilot's feet, and takes it with the interact action.</summary>
    public _Sc_tacticalAbility PickUp(_Sc_tacticalAbility ability)
    {
        var pickup = AbilityPickups.Placed(ability).Spawn(Player.Position).Require<_Sc_tacticalAbilityObject>();
        // Interact acts on the selected pop-up, so the tap has to wait until this pickup is the
        // selected one.
        host.Until(() => _Sc_popUpLists.instance.selected == pickup);
        Tap("Interact");
        return Launcher._sc_tacticalAbility!;
    }

    public _Sc_tacticalAbility Equip(string id)
    {
        // Equips a copy, so the launcher does not work on the very object that the book returned.
        Launcher.changeAbility(AbilityBook.Named(id).Copy());
        return Launcher._sc_tacticalAbility!;
    }

    public void Launch() => Tap("Ability");

    public void Tap(string action)
    {
        host.Input.Tap(action);
        host.Frames(2);
    }
}
