namespace Korvan.Tests;

/// <summary>The player, with input, in an empty room.</summary>
public abstract class PlayerFixture : IDisposable
{
    protected PlayerFixture() => Host.StartArena();

    protected Host Host { get; } = new();

    protected static Sc_Cerveau Hub => Sc_Cerveau.instance;

    protected static _Sc_piloteHealth Pilot => Hub._sc_piloteHealth;

    protected static _Sc_energieRobot Gauge => Hub._sc_energieRobot;

    protected static Sc_basicAttack Gun => Hub.sc_player_fire;

    protected static float Energy
    {
        get => _Sc_energieRobot.currentEnergy;
        set => _Sc_energieRobot.currentEnergy = value;
    }

    protected static List<_Sc_pistolBullet> Shots => Scene.All<_Sc_pistolBullet>();

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Sets the flags of passives, given as codes with spaces between them.</summary>
    protected static void Learn(string codes)
    {
        foreach (var code in codes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Passive.Set(code);
    }

    protected static void StartCombat() => Pause.instance.inCombat = true;

    protected static int Playing(string effect) =>
        Effects.Pool(effect)!.pooledObjects.Count(copy => copy.ActiveInScene);

    /// <summary>Hands the pilot a plain weapon that never scatters, changed as the test needs.</summary>
    protected static void Wield(Action<_Sc_weaponData>? change = null)
    {
        var weapon = Weapons.Default.Copy();
        (weapon.damage, weapon.cdTime, weapon.lifetime, weapon.speed) = (10, 0.4f, 1, 20);
        (weapon.rotationRange, weapon.transformRange) = (0, 0);
        change?.Invoke(weapon);
        Gun.myWeaponData = weapon;
        Gun.checkWeapon();
    }

    /// <summary>Hurts the pilot, and waits until it can be hurt again.</summary>
    protected void Hurt(PilotHit hit = default)
    {
        Pilot.DealDamage(hit);
        Host.Until(() => !Pilot.isInFrameInvincible);
    }

    protected void Dash(Vector2 direction)
    {
        Host.Walk(direction);
        Host.Input.Tap("Dash");
        Host.Frames();
        Host.Walk(Vector2.Zero);
    }
}
