namespace Korvan.Game;

/// <summary>A target that takes a few hits, and shows on three pips how many are left.</summary>
public sealed class _Sc_TrainingMark : Component
{
    private const float DeathSeconds = 0.3f;

    /// <summary>The hits left.</summary>
    public float Objecthealth;
    public SpriteRenderer charge1 = null!;
    public SpriteRenderer charge2 = null!;
    public SpriteRenderer charge3 = null!;
    public bool isDead;

    private _Sc_targetAnimState _sc_targetAnimState => Require<_Sc_targetAnimState>();

    private _Sc_trainingMarksCounter? _counter => Entity.Parent?.Get<_Sc_trainingMarksCounter>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (isDead || other.Entity.Tag != Tags.Bullet)
            return;

        _sc_targetAnimState.changeAnimState(_Sc_targetAnimState.Hit);
        if (--Objecthealth <= 3)
            (charge1.Enabled, charge2.Enabled, charge3.Enabled) = (false, Objecthealth >= 2, Objecthealth >= 1);
        if (Objecthealth > 0)
            return;

        isDead = true;
        _sc_targetAnimState.changeAnimState(_Sc_targetAnimState.Death);
        Entity[0].Active = false;
        Require<CircleCollider>().Enabled = false;
        RunAfter(DeathSeconds, Vanish);
    }

    private void Vanish()
    {
        _counter?.takeOutMark();
        Entity.Destroy();
    }
}
