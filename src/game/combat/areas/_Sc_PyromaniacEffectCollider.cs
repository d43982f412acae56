namespace Korvan.Game;

/// <summary>The blast that a dead enemy can leave: a fuse, then a brief circle that hurts every enemy inside.</summary>
public sealed class _Sc_PyromaniacEffectCollider : Component
{
    public const float Fuse = 1.1f;

    private const float ArmedTime = 0.2f;

    public int damages = 100;
    public _Sc_audioEvent? exploSound;

    public void activation()
    {
        StopAll();
        Run(Burn());
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsEnemyHurtBox(out var enemy))
            enemy.DealDamage(Hit.Plain(damages));
    }

    private IEnumerator<Wait> Burn()
    {
        var circle = Require<CircleCollider>();
        circle.Enabled = false;
        yield return Wait.Seconds(Fuse);
        circle.Enabled = true;
        exploSound.PlayFlat();
        yield return Wait.Seconds(ArmedTime);
        circle.Enabled = false;
    }
}
