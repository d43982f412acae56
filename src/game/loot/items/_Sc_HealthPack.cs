namespace Korvan.Game;

/// <summary>Gives the pilot a heart back, or all of them.</summary>
public sealed class _Sc_HealthPack() : ItemPickUp("interactionObjectHeart", vanishTime: 0.5f)
{
    public _Sc_audioEvent? healthPickUpSound;
    public bool giveFullLife;

    protected override int MapKind => _Sc_MiniMapIconDisplay.HealthPack;

    private static _Sc_piloteHealth Health => Sc_Cerveau.instance._sc_piloteHealth;
    private static bool IsHurt => Health.CurrentHealth < Health.maxhealth;

    public void pickUpHealth()
    {
        if (!IsHurt)
            return;
        Health.pickUpHealCharacter(giveFullLife);
        healthPickUpSound.PlayAt(Position);
        Consume(alwaysRestocks: true);
    }

    protected override bool CheckUse() => IsHurt || Refuse(SystemMessage.HealthFull);

    protected override void Use() => pickUpHealth();

    protected override void BecomeCurrent(Sc_Cerveau player) => player._sc_healthPack = this;
}
