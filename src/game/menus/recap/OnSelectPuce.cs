namespace Korvan.Game;

/// <summary>A cell of the older chip panel, which describes the chip of one slot in a shared area.</summary>
public sealed class OnSelectPuce : Pointable
{
    private const float ReducedScale = 0.75f;

    public int index;
    public InfoCard equipTransform = null!;
    public Image equipTitreFond = null!;
    public Sprite? defaultSprite;
    public RarityColors colors = new(new(0, 0, 1), new(1, 0, 1), Color.Hex(0xffeb04));

    private Sc_ChipSlots? chipSlots;
    private Vector2 startScale;

    private _Sc_puceData? Chip => chipSlots == null ? null : chipSlots.GetPuceAt(index);

    public void manualStart()
    {
        startScale = Entity[0].LocalScale;
        chipSlots = Sc_ChipSlots.instance;
    }

    public void SetIndex(int slot) => index = slot;

    public void setSize(bool reduce) => Entity[0].LocalScale = reduce ? new(ReducedScale) : startScale;

    public override void OnSelect()
    {
        if (chipSlots == null)
            return;
        equipTransform.Show(Chip?.puceName ?? "puceMenuEmpty", Chip?.description, Chip?.icon ?? defaultSprite);
        Paint(Chip?.rarity ?? 0);
    }

    public override void OnDeselect()
    {
        if (TryClear())
            Paint(0);
    }

    protected override void OnPointerLeft() => TryClear();

    private bool TryClear()
    {
        if (Chip == null)
            return false;
        equipTransform.Show(_Sc_LoadTextlanguage.NoKey, description: null);
        equipTransform.Title!.Clear();
        return true;
    }

    private void Paint(int rarity)
    {
        colors.Paint(equipTransform.Backdrop!, rarity);
        colors.Paint(equipTitreFond, rarity);
    }
}
