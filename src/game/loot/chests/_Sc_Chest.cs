namespace Korvan.Game;

/// <summary>A chest, which throws out pickups when it is opened and scrap when it is shot to pieces.</summary>
public sealed partial class _Sc_Chest : Component, IWorldOverlay
{
    public bool isRare;

    /// <summary>Opens only while the run's clock is within <see cref="maxTime"/>.</summary>
    public bool timerChest;

    /// <summary>Opens only if the biome's boss fell within <see cref="maxTime"/>.</summary>
    public bool isBossChest;
    public float maxTime;
    public Color cantOpenColor = new(1, 0, 0);
    public bool openRoomDoor;
    public _Sc_DoorSystem? _triggersalle;
    public RigData? chestSkelData;
    public RigData? chestLockedSkelData;
    public Template? keyFeedbackPrefab;
    public Entity? lightChest;
    public _Sc_audioEvent? chestOpenSound;
    public _Sc_audioEvent? chestOpenLockedSound;
    public _Sc_audioEvent? keyUsedSound;

    public bool isLocked;
    public bool toolate;
    public bool alreadyOpen;

    private _Sc_MiniMapIconDisplay? _minimapdisplay;

    private Entity Root => Entity.Parent!;
    private Entity Visual => Root[ChestLayout.Visual];
    private Animator chestAnimator => Visual.Require<Animator>();
    private Rig objSkeleton => Visual.Require<Rig>();

    protected override void OnStart()
    {
        PrepareCountdown();
        if (timerChest || isBossChest)
            CheckTimeLimit();
        objSkeleton.Data = (isBossChest ? toolate : isLocked) ? chestLockedSkelData : chestSkelData;
        objSkeleton.Reinitialize();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == Tags.DoorMaster)
            _minimapdisplay = other.Get<_Sc_MiniMapIconDisplay>();
    }

    public void setproperties(bool isRare, bool isLocked)
    {
        (this.isRare, this.isLocked) = (isRare, isLocked);
        if (Root.Find(ChestLayout.Lock) is { } padlock)
            padlock.Active = isLocked;
    }

    /// <summary>Tries to open the chest, without a key if <paramref name="forceOpen"/>, and says whether it did.</summary>
    public bool openChest(bool forceOpen)
    {
        if (health <= 0 || alreadyOpen)
            return false;
        if (S102chest)
            return OpenTimed();
        if (isLocked)
            return Unlock(forceOpen);
        if (toolate)
            return false;
        Open(chestOpenSound);
        return true;
    }

    public IEnumerator<Wait> activateLight()
    {
        yield return Wait.Seconds(0.5f);
        if (lightChest != null)
            lightChest.Active = true;
    }

    private void CheckTimeLimit()
    {
        var _timetext = Root[ChestLayout.TimeText].Require<Label>();
        _timetext.Text = ClockText.Of(maxTime);
        float taken = timerChest
            ? _Sc_Chronometre.currentTime
            : _Sc_TimeStamps.instance.stampTable[_Sc_roundManager.currentBiome].bossTime;
        toolate = maxTime < taken;
        if (toolate)
            _timetext.Color = cantOpenColor;
    }

    private bool Unlock(bool forceOpen)
    {
        if (!forceOpen && _Sc_KeysInventory.instance.keysNumber <= 0)
        {
            Tweens.Rewind(Visual);
            Visual.ShakeScale(0.3f, strength: 0.25f, vibrato: 30, randomness: 60);
            SystemMessage.instance.DisplayMessage(SystemMessage.NoKey);
            return false;
        }
        if (toolate)
            return false;
        if (!forceOpen)
        {
            _Sc_KeysInventory.instance.removeKey(1);
            keyFeedbackPrefab
                ?.Spawn(Position + _Sc_keyCollider.FeedbackOffset)
                .GetInChildren<_Sc_setTextValueKey>()
                ?.receiveTextRemove("1");
        }
        keyUsedSound.PlayFlat();
        Open(chestOpenLockedSound);
        return true;
    }

    private void Open(_Sc_audioEvent? sound)
    {
        alreadyOpen = true;
        chestAnimator.SetBool("open", true);
        Require<Collider>().Enabled = false;
        Run(ThrowLoot());
        Root[ChestLayout.Closed].Active = false;
        if (Root.Find(ChestLayout.Lock) is { } padlock)
            padlock.Active = false;
        if (_minimapdisplay != null)
            _minimapdisplay.changeChestSprite();
        if (openRoomDoor && _triggersalle != null)
            _triggersalle.SetDoorInactive(fromTriggerSalle: false);
        sound.PlayFlat();
    }
}
