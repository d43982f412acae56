namespace Korvan.Game;

/// <summary>An earlier animated heart: idle, empty, last or appearing. Each state starts from its beginning.</summary>
public sealed class _Sc_heartIconAnimState() : StateDriver("isIdle", "isEmpty", "isLastHeart", "spawning")
{
    private const int Empty = 1;

    public bool isactive = true;

    public override void setState(int stateSent)
    {
        if (!isactive || stateSent < 0 || stateSent >= Parameters.Count)
            return;
        _animator?.Rebind();
        base.setState(stateSent);
        if (stateSent == Empty)
            _animator?.Play("isEmpty");
    }
}
