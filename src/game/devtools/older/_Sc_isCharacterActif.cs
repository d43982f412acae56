namespace Korvan.Game;

/// <summary>Shows or benches one body of the older controller.</summary>
public sealed class _Sc_isCharacterActif : Component
{
    public bool isActif;
    public List<Collider> playerBoxes = [];

    public void changeMovementsValues() =>
        Entity.Root.Require<_Sc_playerMovements>().moveSpeed = Require<_Sc_movementsValues>().PlayerSpeed;

    public void switchAction()
    {
        ShowSprites();
        playerBoxes.ForEach(box => box.Enabled = isActif);
        var (health, boost) = (Require<_Sc_CharaHealthOpti>(), Require<_Sc_switchBoost>());
        health.isInvincible = !isActif;
        if (isActif)
        {
            changeMovementsValues();
            health.potentialHealth = health.currentHealth;
            if (boost.boostOn)
            {
                Log.Info("StartBurst");
                boost.startBurst();
            }
        }
        else
        {
            health.HealCharacter();
        }
        Log.Info("sendSwitchBoostActifValue");
        boost.activeValue(isActif);
    }

    protected override void OnStart()
    {
        ShowSprites();
        Entity[0].Require<CircleCollider>().Enabled = isActif;
        if (isActif)
            changeMovementsValues();
    }

    private void ShowSprites()
    {
        Entity.FindChild("playerSprite")!.Require<Renderer>().Enabled = isActif;
        Entity.FindChild("Gun")!.FindChild("gunSprite")!.Require<Renderer>().Enabled = isActif;
    }
}
