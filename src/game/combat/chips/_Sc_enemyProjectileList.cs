namespace Korvan.Game;

/// <summary>The live enemy shots, and the chip that steals one of them.</summary>
public sealed class _Sc_enemyProjectileList : Singleton<_Sc_enemyProjectileList>
{
    private const float LargeShotScale = 2;
    private const float TheftTime = 0.5f;

    private static readonly Vector2 TheftOffset = new(0, -0.4f);

    public readonly List<Entity> enemyProjectiles = [];

    public void SetToList(Entity newProj, bool add) => enemyProjectiles.SetListed(newProj, add);

    /// <summary>By chance, takes a random enemy shot and sets off the thief's end effects in its place.</summary>
    public void stealProjectile(float chances, _Sc_pistolBullet pistolBullet)
    {
        if (enemyProjectiles.Count == 0 || !Roll.From0To99.AtMost(chances))
            return;
        var stolen = Rng.Rules.Pick(enemyProjectiles).Require<_Sc_pistolBullet>();
        if (stolen.safeFromPLayerEffects)
            return;
        enemyProjectiles.Remove(stolen.Entity);
        // Run by the stolen shot, so that the theft ends with it and cannot reach the pool's next user.
        stolen.Run(Steal(stolen, pistolBullet.Stats));
    }

    private static IEnumerator<Wait> Steal(_Sc_pistolBullet stolen, ShotStats thief)
    {
        stolen.StopBullet();
        stolen.CallShrink();
        if (stolen.Entity.LocalScale.X > LargeShotScale)
            yield return Wait.Seconds(
                stolen.totalShrinkTime / (stolen.shrinkSpeed * stolen.bulletSizeMultiplier) * 0.5f
            );
        var trigger = stolen.Entity[ShotLayout.Trigger];
        Effects
            .Play(EffectTags.StealFx, trigger.Position + TheftOffset)
            ?.Get<_Sc_GourmandeEffects>()
            ?.ManualStart(thief);
        yield return Wait.Seconds(TheftTime);
        if (Passive.Has(Passive.A011))
            trigger.Get<_Sc_bulletTriggerEnemy>()?.psymRemainEffect();
        stolen.DestroyProjectile(0, fromEnm: false);
    }
}
