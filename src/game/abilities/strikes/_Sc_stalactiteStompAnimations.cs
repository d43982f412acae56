namespace Korvan.Game;

/// <summary>One stalactite: it falls, strikes, stands and crumbles. The enemies under it read their damage here.</summary>
public sealed class _Sc_stalactiteStompAnimations : Component
{
    public float sizeMultiplicateur = 1.5f;

    /// <summary>The largest tilt, in degrees.</summary>
    public float rotationRange = 15;
    public Vector2 collBaseSize = Vector2.One;
    public Vector2 visuBaseSize = Vector2.One;

    public float damage = 50;

    private float authoredAngle;

    private Entity coll => Entity[0];

    private Entity Visual => Entity[1];

    private Entity idleFx => Visual[1];

    private Entity FxSpawnPoint => Entity[2];

    public void manualStart()
    {
        idleFx.Active = false;
        float size = Rng.Rules.Range(1, sizeMultiplicateur);
        Visual.LocalScale = visuBaseSize * size;
        coll.LocalScale = collBaseSize * size;
        Visual.LocalAngle = authoredAngle + Rng.Rules.Range(-rotationRange, rotationRange);
        StopAll();
        Run(Stomp());
    }

    public void setState(int state) => Visual[0].Require<Animator>().SetInt("state", state);

    protected override void OnCreated() => authoredAngle = Visual.LocalAngle;

    private IEnumerator<Wait> Stomp()
    {
        coll.Active = false;
        setState(0);
        yield return Wait.Seconds(0.15f);
        coll.Active = idleFx.Active = true;
        _Sc_screenShakeTween.instance.Shake(0.075f, 0.75f);
        Visual.ShakePosition(0.2f, 0.35f);
        Effects.Play(EffectTags.StalactiteStompFx, FxSpawnPoint.Position);
        yield return Wait.Seconds(0.25f);
        coll.Active = false;
        setState(1);
        yield return Wait.Seconds(1.65f);
        idleFx.Active = false;
        setState(2);
        yield return Wait.Seconds(1.5f);
        Entity.Active = false;
    }
}
