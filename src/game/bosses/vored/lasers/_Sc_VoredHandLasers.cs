/*
 * Runs a set of beams through a warning, a live slide and a stop. manualStart puts each beam at a
 * random place with a random speed and shows its warning line; laserLifeCorou makes them live
 * after startUpTime and stops them after lifeTime. In between, OnFrame moves each beam, redraws it
 * and turns it round at its bounds.
 */
namespace Korvan.Game;

/// <summary>Beams that slide to and fro along the walls of Vored's room, at a new speed after each turn.</summary>
public sealed class _Sc_VoredHandLasers : Component
{
    public List<Laser> laserTable = [];
    public LayerMask laserLayerMask;
    public float startUpTime = 1;
    public float lifeTime = 1;
    public float minSpeed = 20;
    public float maxSpeed = 40;

    /// <summary>The beams slide.</summary>
    private bool canRun;

    /// <summary>The beams are live.</summary>
    private bool canDisplay;

    public void manualStart(_Sc_CharaHealthOpti enemyHealth)
    {
        enemyHealth.Require<_Sc_ResetSatelites>().setObject(newLaserHand: this);
        foreach (var laser in laserTable)
        {
            laser.speed = Rng.Rules.Range(minSpeed, maxSpeed);
            // Sets the whole local position, so any offset across the axis is lost.
            laser.originObject.LocalPosition = laser.Axis * Rng.Rules.Range(laser.minPosition, laser.maxPosition);
            laser.Warn(enemyHealth, laserLayerMask);
        }
        Run(laserLifeCorou());
    }

    /// <summary>
    /// The speed stays a positive amount and the flag alone holds the way, so minSpeed and maxSpeed
    /// should not be negative.
    /// </summary>
    public void changeDirection(int laser, bool positivity) =>
        (laserTable[laser].speed, laserTable[laser].positive) = (Rng.Rules.Range(minSpeed, maxSpeed), positivity);

    public void activateLasers() => canRun = canDisplay = true;

    public void stopLasers()
    {
        // Ends laserLifeCorou too, so a stop during the warning isn't undone by a later
        // activateLasers.
        StopAll();
        canRun = canDisplay = false;
        laserTable.ForEach(static laser => laser.Hide());
    }

    protected override void OnFrame()
    {
        for (int i = 0; i < laserTable.Count; i++)
        {
            var laser = laserTable[i];
            if (canRun)
                laser.originObject.MoveLocally(
                    laser.direction * (laser.positive ? laser.speed : -laser.speed) * Time.Delta
                );
            if (!canDisplay)
                continue;
            // Comes after the move, so that the lines and the edge start from the muzzle's new
            // place.
            laser.Track(laserLayerMask);
            float place = Vector2.Dot(laser.originObject.LocalPosition, laser.Axis);
            // The way is set from the bound that was crossed, not flipped. With bounds of -5 and
            // 5, a beam at 5.2 gets positive = false and heads back; if it is still outside on the
            // next frame, it keeps that way and just draws another speed.
            if (place > laser.maxPosition || place < laser.minPosition)
                changeDirection(i, place < laser.minPosition);
        }
    }

    private IEnumerator<Wait> laserLifeCorou()
    {
        yield return Wait.Seconds(startUpTime);
        activateLasers();
        yield return Wait.Seconds(lifeTime);
        stopLasers();
    }

    /// <summary>A beam on a slide, whose bounds are in the space of its parent.</summary>
    public sealed class Laser(Entity slider) : VoredBeam(slider, VoredLayout.HandBeam)
    {
        public float minPosition;
        public float maxPosition;

        /// <summary>The way to <see cref="maxPosition"/>.</summary>
        public Vector2 direction;
        public float speed = 1;
        public bool vertical;
        public bool positive = true;

        /// <summary>
        /// Places the beam in manualStart and measures it in OnFrame, so direction must point to
        /// the growing side of this axis, or a beam past a bound would be sent further out.
        /// </summary>
        public Vector2 Axis => vertical ? Maths.Up : new(1, 0);
    }
}
