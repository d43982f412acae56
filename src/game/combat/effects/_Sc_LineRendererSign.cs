namespace Korvan.Game;

/// <summary>A warning line from a muzzle to the first obstacle ahead, which fades in and out.</summary>
public sealed class _Sc_LineRendererSign : Component
{
    private const float FadeInSpeed = 1.25f;
    private const float FadeOutSpeed = 4;
    private const float IgnoreTime = 1;

    public LineRenderer line = null!;
    public LineLook? lookingMaterial;

    /// <summary>The look just before the attack.</summary>
    public LineLook? activatingMaterial;
    public float laserRange = 200;
    public LayerMask myLayerMask = Masks.WarningLine;

    /// <summary>The line runs along its right axis.</summary>
    public Entity spawnPoint = null!;

    /// <summary>The spawn point is this object itself.</summary>
    public bool naturakSpawnPoint;
    public float offset;

    /// <summary>A prop's line, which keeps the <see cref="canRend"/> of its template.</summary>
    public bool isObject;
    public bool hasATagToIgnore;
    public string? tagToIgnore;

    public bool canRend = true;
    public Vector2 endLine;
    public float fadeValue;

    private bool canRun;

    public void activate(bool active)
    {
        if (!canRend)
            return;
        if (active && !canRun && IsCreated)
            line.Look = lookingMaterial ?? line.Look;
        canRun = active;
    }

    /// <summary>Marks the attack; with <paramref name="timer"/>, the line goes out after <paramref name="time"/> seconds.</summary>
    public void changeMaterial(bool timer, float time)
    {
        line.Look = activatingMaterial ?? line.Look;
        if (timer)
            RunAfter(time, () => activate(false));
    }

    protected override void OnCreated()
    {
        line ??= Require<LineRenderer>();
        line.SetPoints(Position, Position);
        line.Look = lookingMaterial ?? line.Look;
        line.Fade = 0;
        line.Enabled = true;
        if (naturakSpawnPoint)
            spawnPoint = Entity;
        if (Entity.ChildCount > 0)
            Entity[0].Get<SpriteRenderer>().SetEnabled(false);
        canRend |= !isObject;
    }

    protected override void OnFrame()
    {
        fadeValue = Maths.MoveTowards(fadeValue, canRun ? 1 : 0, (canRun ? FadeInSpeed : FadeOutSpeed) * Time.Delta);
        line.Fade = fadeValue;
        if (canRun)
            Aim();
    }

    private void Aim()
    {
        var start = spawnPoint.Position;
        var hit = Physics.Ray(start, spawnPoint.Right, laserRange, myLayerMask);
        endLine = hit ? hit.Point : start + spawnPoint.Right * laserRange;
        if (hit && hasATagToIgnore && hit.Entity.Tag == tagToIgnore)
            LookThrough(hit.Entity);
        line.SetPoints(start + new Vector2(offset, 0), endLine);
    }

    private void LookThrough(Entity obstacle)
    {
        int layer = obstacle.Layer;
        obstacle.Layer = Layers.IgnoredByRays;
        CallLater(IgnoreTime, () => obstacle.Layer = layer);
    }
}
