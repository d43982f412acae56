namespace Korvan.Game;

/// <summary>Groups of orbs that slide out and back along their own axes, while their object spins.</summary>
public sealed class _Sc_TimeBasedPatrolling : Component
{
    public float spinStartUp;
    public float delaySwitchDir;
    public float duration;
    public List<patrolGroup> patrolTable = [];

    public void manualStart()
    {
        resetRotation();
        StopAll();
        Run(SwitchDirections());
        Run(Live());
    }

    public void resetRotation()
    {
        foreach (var group in patrolTable)
        {
            (group.canRun, group.goesRight) = (false, group.originalGoesRight);
            foreach (var projectile in group.projectiles)
                projectile.LocalPosition = group.basePosition;
        }

        Entity.LocalAngle = 0;
    }

    // The orbs are moved directly: a body would not follow the turning of its parent.
    protected override void OnFrame()
    {
        foreach (var group in patrolTable)
        {
            if (!group.canRun)
                continue;

            float step = (group.goesRight ? 1 : -1) * group.bulletSpeed * Time.Delta;
            foreach (var projectile in group.projectiles)
                projectile.Position += projectile.Right * step;
        }
    }

    private IEnumerator<Wait> SwitchDirections()
    {
        while (true)
        {
            yield return Wait.Seconds(delaySwitchDir);
            foreach (var group in patrolTable)
                group.goesRight = !group.goesRight;
        }
    }

    private IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(spinStartUp);
        var spinner = Get<_Sc_RotateParticles>();
        spinner?.canSpin = true;
        foreach (var group in patrolTable)
            group.canRun = spinner != null;
        yield return Wait.Seconds(duration);

        spinner?.canSpin = false;
        resetRotation();
    }

    /// <summary>Orbs that start at one distance and slide together.</summary>
    public sealed class patrolGroup
    {
        public bool goesRight = true;
        public bool canRun;
        public List<Entity> projectiles = [];
        public float bulletSpeed;
        public Vector2 basePosition;
        public bool originalGoesRight = true;
    }
}
