namespace Korvan.Game;

/// <summary>Opens a glyph, and drops a stalactite on each of its points that lies on free floor.</summary>
public sealed class _Sc_stalactiteLaunchArea : Component
{
    private const float Beat = 0.1f;

    public _Sc_simpleAudioEvent? stalactiteGlyphOpen;
    public _Sc_simpleAudioEvent? stalactiteGlyphClose;
    public _Sc_simpleAudioEvent? stalactiteAllSound;
    public _Sc_simpleAudioEvent? stalactiteSound;
    public bool fromPassive;

    public float damage = 50;

    private readonly List<Entity> spawnPoints = [];

    private Entity spawnPointParent => Entity[0];

    private Entity glyphTransform => Entity[1];

    private Animator glyphAnimator => glyphTransform.Require<Animator>();

    public void manualStart()
    {
        StopAll();
        Tweens.Kill(glyphTransform);
        Run(Rain(spawnPointParent.GetAllInChildren<_Sc_stalactiteSpawnPoint>()));
        glyphAnimator.SetInt("state", 1);
        glyphTransform.ShakeScale(0.5f, 1.1f, 10, 60);
        stalactiteGlyphOpen.PlayAt(Position);
    }

    private IEnumerator<Wait> Rain(List<_Sc_stalactiteSpawnPoint> points)
    {
        spawnPoints.Clear();
        points.ForEach(point => point.Probe());
        yield return Wait.Seconds(0.15f);
        foreach (var point in points)
        {
            yield return Wait.Seconds(Beat);
            if (!point.inObstacle)
                spawnPoints.Add(point.Entity);
        }
        yield return Wait.Seconds(0.15f);
        (fromPassive ? stalactiteSound : stalactiteAllSound).PlayAt(Position);
        yield return Wait.Seconds(Beat);
        foreach (var point in spawnPoints)
        {
            Drop(point.Position);
            yield return Wait.Seconds(Beat);
        }
        yield return Wait.Seconds(0.25f);
        glyphAnimator.SetInt("state", 2);
        stalactiteGlyphClose.PlayAt(Position);
        yield return Wait.Seconds(0.5f);
        Entity.Active = false;
    }

    private void Drop(Vector2 spot)
    {
        if (Effects.Place<_Sc_stalactiteStompAnimations>(EffectTags.StalactiteStompPref, spot) is not { } stalactite)
            return;
        stalactite.damage = damage;
        stalactite.manualStart();
    }
}
