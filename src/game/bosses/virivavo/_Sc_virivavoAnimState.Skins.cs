namespace Korvan.Game;

// The charges that show on the first body, and the hit flash that returns to them.
public sealed partial class _Sc_virivavoAnimState
{
    private const string PlainSkin = "BASE";

    private static readonly string[] SlowMorph = ["BASE 01", "BASE 02", "BASE 03", "BASE 04"];
    private static readonly string[] FastMorph = ["BASE 01", "BASE 03", "BASE 04"];

    public int maxCharges = 4;

    /// <summary>The charges skip the second skin.</summary>
    public bool fastMorph = true;
    public float hitTime;

    public int chargeCount;

    private bool isHit;

    /// <summary>None for a count beyond the last skin.</summary>
    private string? ChargeSkin
    {
        get
        {
            string[] skins = fastMorph ? FastMorph : SlowMorph;
            return chargeCount < skins.Length ? skins[chargeCount] : null;
        }
    }

    private string? PhaseSkin => currentPhase == 1 ? ChargeSkin : PlainSkin;

    public void updateCharges(bool reset)
    {
        chargeCount = reset ? 0 : Math.Min(chargeCount + 1, maxCharges);
        Wear(ChargeSkin);
    }

    /// <summary>Flashes the current body, unless it is flashing already.</summary>
    public void changeHitBool(bool hit)
    {
        if (isHit)
            return;

        isHit = hit;
        setAnimatorParameters();
        Run(stopHit());
        if (!Wear(RigSkin.Hit))
            Wear(PhaseSkin);
    }

    public void CallStopHit()
    {
        if (Entity.ActiveInScene)
            Run(stopHit());
    }

    // Going back to the pool ends the timer of a flash, which would then block every later one.
    protected override void OnDeactivated() => isHit = false;

    // The skin is chosen after the wait, so that a charge or a new body that comes during the flash is not undone.
    private IEnumerator<Wait> stopHit()
    {
        yield return Wait.Seconds(hitTime);
        isHit = false;
        setAnimatorParameters();
        if (Wear(PhaseSkin ?? SlowMorph[0]) || Wear(PlainSkin))
            skeletonAnimationScript.ResetSlots();
    }

    private bool Wear(string? skin) =>
        skin != null && skeletonAnimationScript.HasSkin(skin) && skeletonAnimationScript.SetSkin(skin);
}
