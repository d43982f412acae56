namespace Korvan.Game;

/// <summary>Cuts the sounds that the enemy has listed.</summary>
public sealed class BDT_stopSoundOnDeath : AiAction
{
    /// <summary>Prefers a list on the owner itself.</summary>
    public bool useSelf;

    protected override void Act()
    {
        var own = useSelf ? Owner.Get<_Sc_enemySoundList>() : null;
        (own ?? Owner.Find(EnemyLayout.DeathHandler)?.Get<_Sc_enemySoundList>())?.desacSound();
    }
}
