namespace Korvan.Game;

/// <summary>Gives a menu tab its selected or unselected look.</summary>
public sealed class _Sc_changeFontMaterial : Component
{
    public Image? selectedBarre;
    public Animator? childButtonAnimator;
    public Image? selectedBarre2;

    public Label myText => field ??= Entity.GetInChildren<Label>(includeInactive: true)!;

    public void setSelectedFont()
    {
        myText.Style = _Sc_LocalisationMaster.instance.Selected;
        selectedBarre?.Enabled = true;
        childButtonAnimator?.Enabled = false;
        selectedBarre2?.Enabled = false;
    }

    public void setUnselectedFont()
    {
        myText.Style = _Sc_LocalisationMaster.instance.Unselected;
        selectedBarre?.Enabled = false;
        childButtonAnimator?.Enabled = true;
        childButtonAnimator?.ResetTrigger("Highlighted");
    }

    protected override void OnCreated()
    {
        selectedBarre?.Enabled = false;
        selectedBarre2?.Enabled = false;
        childButtonAnimator?.Enabled = true;
    }
}
