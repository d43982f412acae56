/*
 * Applies isActif to one body's sprites, colliders and health, and gives its speed to the mover on
 * the root. Callers set isActif first and then call switchAction, which reads the flag and does
 * not flip it. The body needs children named playerSprite and Gun, with gunSprite under Gun.
 */
namespace Korvan.Game;

/// <summary>Shows or benches one body of the older controller.</summary>
public sealed class _Sc_isCharacterActif : Component
{
    public bool isActif;
    public List<Collider> playerBoxes = [];

    private CircleCollider playerBox => Entity[0].Require<CircleCollider>();

    /// <summary>
    /// The root has a single moveSpeed, so the body that calls this last sets it.
    /// </summary>
    public void changeMovementsValues() =>
        Entity.Root.Require<_Sc_playerMovements>().moveSpeed = Require<_Sc_movementsValues>().PlayerSpeed;

    public void switchAction()
    {
        ShowSprites();
        playerBoxes.ForEach(box => box.Enabled = isActif);
        var (health, _sc_switchBoost) = (Require<_Sc_CharaHealthOpti>(), Require<_Sc_switchBoost>());
        health.isInvincible = !isActif;
        if (isActif)
        {
            changeMovementsValues();
            // Coming into play levels potentialHealth with currentHealth, so no earlier difference
            // carries over.
            health.potentialHealth = health.currentHealth;
            if (_sc_switchBoost.boostOn)
            {
                Log.Info("StartBurst");
                _sc_switchBoost.startBurst();
            }
        }
        else
        {
            health.HealCharacter();
        }
        Log.Info("sendSwitchBoostActifValue");
        _sc_switchBoost.activeValue(isActif);
    }

    protected override void OnStart()
    {
        ShowSprites();
        playerBox.Enabled = isActif;
        if (isActif)
            changeMovementsValues();
    }

    private void ShowSprites()
    {
        Entity.FindChild("playerSprite")!.Require<Renderer>().Enabled = isActif;
        Entity.FindChild("Gun")!.FindChild("gunSprite")!.Require<Renderer>().Enabled = isActif;
    }
}
