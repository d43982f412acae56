namespace Korvan.Game;

/// <summary>The copier's chooser, which shows the player's chips one at a time as holograms.</summary>
public sealed class _Sc_interact_S210 : SetPiece
{
    /// <summary>How much further than a real chip's the hologram's card is shown from.</summary>
    private const float HologramReach = 2;

    public Entity spawnPoint = null!;

    /// <summary>Shown when there is no chip to offer.</summary>
    public Entity emptyFx = null!;
    public _Sc_interactReward_S210 _sc_interactRewardS210 = null!;
    public _Sc_audioEvent? startSound;

    public _Sc_puceObject? currentChipPreviewObj;

    private List<_Sc_puceData> chipSlotList = [];
    private int currentChipIndex;

    /// <summary>Lays down a pickup of exactly that chip, which stays put. Null from an empty pool.</summary>
    public static _Sc_puceObject? PlaceChip(_Sc_puceData data, Entity point, bool asHologram)
    {
        if (Effects.Place<_Sc_puceObject>(EffectTags.PucePickUp, point.Position, parent: point) is not { } chip)
            return null;
        (chip.puceData, chip.isPuceS210) = (data, asHologram);
        chip.activation(fromshop: false, _puceIsRandom: false, fromChest: false);
        (chip.canPickUp, chip.myColl.Enabled) = (!asHologram, false);
        return chip;
    }

    public override void Interact()
    {
        if (!canInteract)
            return;
        Quake.Shake(0.25f, 0.35f);
        _sc_interactRewardS210.previewFx();
        nextChipPreview();
        startSound.PlayFlat();
    }

    /// <summary>Gives the hologram back to its pool, as the ordinary pickup that it was.</summary>
    public void RemoveHologram()
    {
        if (currentChipPreviewObj == null)
            return;
        currentChipPreviewObj.myTrigger.Size /= HologramReach;
        currentChipPreviewObj.disable();
        currentChipPreviewObj = null;
    }

    protected override void OnStart() => emptyFx.Active = false;

    protected override void OnArrived()
    {
        setPuceList();
        startSound.PlayFlat();
    }

    protected override void OnLeft() => emptyFx.Active = false;

    private void setPuceList()
    {
        RemoveHologram();
        var slots = Sc_ChipSlots.instance;
        chipSlotList = [.. slots.PucesList.OfType<_Sc_puceData>(), .. slots.puceInventoryList];
        currentChipIndex = 0;
        spawnChipPreview();
    }

    private void spawnChipPreview()
    {
        emptyFx.Active = chipSlotList.Count == 0;
        if (emptyFx.Active)
        {
            emptyFx.ShakeScale(0.65f, strength: 0.35f, vibrato: 10);
            return;
        }
        ShowHologram();
        _sc_interactRewardS210.previewFx();
    }

    private void nextChipPreview()
    {
        emptyFx.Active = currentChipPreviewObj == null;
        if (emptyFx.Active)
        {
            SystemMessage.instance.DisplayMessage(SystemMessage.CantInteract);
            return;
        }
        RemoveHologram();
        currentChipIndex = (currentChipIndex + 1) % chipSlotList.Count;
        ShowHologram();
    }

    private void ShowHologram()
    {
        currentChipPreviewObj = PlaceChip(chipSlotList[currentChipIndex], spawnPoint, asHologram: true);
        currentChipPreviewObj?.myTrigger.Size *= HologramReach;
    }
}
