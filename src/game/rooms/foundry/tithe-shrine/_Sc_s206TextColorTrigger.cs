namespace Korvan.Game;

/// <summary>Opens the shrine's price bubble for a player who steps up, in the colour of what they can afford.</summary>
public sealed class _Sc_s206TextColorTrigger : Component
{
    public _Sc_s206Visual _sc_s206Visual = null!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Notices(other))
            return;
        _sc_s206Visual.inCD = false;
        _sc_s206Visual.priceBubble.setPriceBubbleStart();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (Notices(other))
            _sc_s206Visual.priceBubble.setPriceBubbleVide();
    }

    private bool Notices(Collider other)
    {
        if (!other.IsPlayer() || !_sc_s206Visual.canUse || !_Sc_moneyManager.Exists)
            return false;
        _sc_s206Visual.StopAll();
        _sc_s206Visual.setTextColor(_sc_s206Visual.CanAfford);
        return true;
    }
}
