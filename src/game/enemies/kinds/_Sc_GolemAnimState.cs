namespace Korvan.Game;

/// <summary>The golem's animation states. The start of its slam also shows the warning sign.</summary>
public sealed class _Sc_GolemAnimState()
    : StateDriver(
        "idle",
        "walk",
        "stun",
        "attack1Start",
        "attack1Loop",
        "attack1End",
        "attack2Start",
        "attack2Loop",
        "attack2Active",
        "attack2End"
    )
{
    public const float SignSeconds = 1.08f;

    private const int Stunned = 2;
    private const int SlamStart = 3;

    public _Sc_tambourinSignAnimator? _attkSign;

    public override void setState(int state)
    {
        if (_animator == null)
            return;
        base.setState(state);
        if (_attkSign == null)
            return;
        if (state == Stunned)
            _attkSign.EndSign();
        if (state != SlamStart)
            return;
        _attkSign.Grow();
        RunAfter(SignSeconds, _attkSign.EndSign);
    }
}
