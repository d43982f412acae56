namespace Korvan.Game;

/// <summary>Kills the enemy, as if the player had.</summary>
public sealed class BDT_suicideEnnemy : AiAction
{
    protected override void Act()
    {
        Health.KillChara(isFromSelfDestroy: false);
        Owner.HealthBar().displayHealth(false);
    }
}
