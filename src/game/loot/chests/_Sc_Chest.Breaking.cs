namespace Korvan.Game;

public sealed partial class _Sc_Chest
{
    private const float HitCooldown = 0.075f;
    private const int FewestScrapWaves = 3;
    private const int MostScrapWaves = 4;

    public bool canBeDestroyed = true;
    public int health = 5;
    public float energyChanceOnChestDestroy = 33;
    public float ferailleChanceOnChestDestroy = 80;
    public _Sc_audioEvent? ferailleSpawnSound;
    public _Sc_audioEvent? chestExploSound;

    private bool canBeHit = true;

    public void chestHit()
    {
        if (health <= 0 || !canBeHit || !Entity.ActiveInScene)
            return;
        health--;
        Run(Flinch());
        if (health == 0)
            Break();
    }

    private IEnumerator<Wait> Flinch()
    {
        canBeHit = false;
        Tweens.Rewind(Visual);
        Visual.ShakeScale(0.25f, strength: 0.25f, vibrato: 25, randomness: 25);
        Effects.Play(EffectTags.ChestHitFx, Position);
        objSkeleton.SetSkin("HIT");
        yield return Wait.Seconds(HitCooldown);
        objSkeleton.SetSkin("Base");
        canBeHit = true;
    }

    private void Break()
    {
        _Sc_screenShakeTween.instance.Shake(0.35f, 6, shakeTrueCam: true);
        Effects.Play(EffectTags.ChestDeathFx, Position);
        Effects.Play(EffectTags.ExploImpact, Position);
        if (!alreadyOpen)
            SpillScrap();
        chestExploSound.PlayFlat();
        Root.Destroy(0.1f);
    }

    private void SpillScrap()
    {
        if (Roll.From0To99.Below(energyChanceOnChestDestroy))
            Loot.Drop(energyPackName, SpawnPoint);
        if (Roll.From0To99.Below(ferailleChanceOnChestDestroy))
        {
            Effects.Play(EffectTags.ObjDestrucExploFerailleFx, Position);
            ferailleSpawnSound.PlayFlat();
        }
        _Sc_debugMoneySpawner.instance.instantiateMoney(
            Position,
            Currency.Feraille,
            Rng.Rules.Range(FewestScrapWaves, MostScrapWaves + 1)
        );
    }
}
