namespace Korvan.Game;

/// <summary>The plus or the minus of the invested scrap. It repeats while it is held.</summary>
public sealed class _Sc_weaponUpgradeFerailleButtonAnimations : UpgradeButton, IPointerDownHandler, IPointerUpHandler
{
    // Long enough that an ordinary click is a single step.
    private const float RepeatDelay = 0.3f;

    public bool invest = true;

    private bool pointerDown;
    private float heldFor;

    protected override void OnDisabled() => (pointerDown, heldFor) = (false, 0);

    protected override void OnFrame()
    {
        if (!pointerDown && !(buttonSelected && Input.Held("UISubmit")))
        {
            heldFor = 0;
            return;
        }
        if (heldFor == 0 || heldFor >= RepeatDelay)
            Step();
        heldFor += Time.RealDelta;
    }

    public void OnPointerDown(Pointer pointer) => pointerDown = true;

    public void OnPointerUp(Pointer pointer) => pointerDown = false;

    private void Step()
    {
        ShowClick();
        if (invest)
            _Sc_weaponUpgradeMenu.instance.investFerailleButton();
        else
            _Sc_weaponUpgradeMenu.instance.removeFerailleButton();
    }
}
