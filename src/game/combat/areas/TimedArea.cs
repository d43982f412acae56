namespace Korvan.Game;

/// <summary>A pooled circle that builds up, shakes the screen, hits the enemies inside for a moment, and is gone.</summary>
public abstract class TimedArea : Component
{
    /// <summary>Seconds of build-up.</summary>
    public float startUp = 1;

    /// <summary>Seconds for which the circle is armed.</summary>
    public float lifeTime = 1;
    public float intensity;
    public float duration;
    public int vibartion = 50;
    public float randomness = 90;

    protected sealed override void OnTriggerEnter(Collider other)
    {
        if (other.IsEnemyHurtBox(out var enemy))
            Strike(enemy);
    }

    private protected abstract void Strike(_Sc_CharaHealthOpti enemy);

    private protected void Arm(float delay, float shakeFactor = 1)
    {
        StopAll();
        Run(lifeTimeCoroutine(delay, shakeFactor));
    }

    private protected void Shake(float seconds, float force) =>
        _Sc_screenShakeTween.instance.Shake(seconds, force, vibartion, randomness);

    private IEnumerator<Wait> lifeTimeCoroutine(float delay, float shakeFactor)
    {
        var circle = Require<CircleCollider>();
        circle.Enabled = false;
        yield return Wait.Seconds(delay);
        Shake(duration * shakeFactor, intensity * shakeFactor);
        circle.Enabled = true;
        yield return Wait.Seconds(lifeTime);
        circle.Enabled = false;
        Entity.Active = false;
    }
}
