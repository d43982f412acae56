namespace Korvan.Game;

/// <summary>The elite soldier's animation states, and two more that hide and show its body.</summary>
public sealed class _Sc_eliteSoldierAnimState()
    : StateDriver(
        "idle",
        "walk",
        "stun",
        "attack1Start",
        "attack1Loop",
        "attack1End",
        "attack2Start",
        "attack2Active",
        "attack2End"
    )
{
    public const int Hidden = 9;
    public const int Shown = 10;

    private const float BlinkSeconds = 0.4f;

    public override void setState(int state)
    {
        if (_animator == null)
            return;
        if (state is Hidden or Shown)
            Show(state == Shown);
        base.setState(state);
    }

    public IEnumerator<Wait> hide()
    {
        Show(false);
        yield return Wait.Seconds(BlinkSeconds);
        Show(true);
    }

    private void Show(bool shown) => _animator!.Require<Rig>().Renderer.Enabled = shown;
}
