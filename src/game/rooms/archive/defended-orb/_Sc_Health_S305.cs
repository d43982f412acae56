namespace Korvan.Game;

/// <summary>The health of the orb that the player defends. Enemies touch a child tagged <see cref="Tags.S305Target"/>.</summary>
public sealed class _Sc_Health_S305 : Component
{
    private const int ContactDamage = 10;

    public int currentHealth = 100;
    public int maxHealth = 100;
    public _Sc_enemyHealthBar _sc_enemyHealthBar = null!;

    /// <summary>The orb's look.</summary>
    public Entity skeleton = null!;
    public _Sc_interactS305 _sc_interactS305 = null!;

    private bool isActivated;

    /// <summary>From the start of the fight to its end, which a loss brings at once.</summary>
    private bool IsAtStake =>
        isActivated && currentHealth > 0 && _sc_interactS305.triggerSalle is not { fightIsOver: true };

    public void activateHealth()
    {
        isActivated = true;
        _sc_enemyHealthBar.setStarthealth(maxHealth);
        _sc_enemyHealthBar.updateHealthDisplay(currentHealth, maxHealth, hasRemnance: true, hasCursor: true);
    }

    public void getDamage()
    {
        if (!IsAtStake)
            return;
        Quake.Shake(0.075f, 1.75f, vibrato: 25, randomness: 55);
        currentHealth -= ContactDamage;
        _sc_enemyHealthBar.updateHealthDisplay(currentHealth, maxHealth, hasRemnance: false, hasCursor: true);
        Tweens.Rewind(skeleton);
        skeleton.ShakeScale(0.2f, strength: 0.5f, vibrato: 30, randomness: 50);
        _sc_interactS305.hitFeedback();
        if (currentHealth <= 0)
            launchDeath();
    }

    public void launchDeath() => _sc_interactS305.death();
}
