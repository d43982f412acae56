namespace Korvan.Game;

/// <summary>A key, for a locked chest or door.</summary>
public sealed class _Sc_keyCollider() : ItemPickUp("interactionObjectKey", vanishTime: 0.3f)
{
    /// <summary>From a key or a lock to the text that counts it.</summary>
    public static readonly Vector2 FeedbackOffset = new(0, 4);

    public _Sc_audioEvent? pickUpSound;
    public Template? keyFeedbackPrefab;
    public float S029chance = 25;

    public bool isActive => !alreadyPickedUp;

    public void pickUpKey()
    {
        keyFeedbackPrefab?.Spawn(Position + FeedbackOffset).GetInChildren<_Sc_setTextValueKey>()?.receiveText("1");
        _Sc_KeysInventory.instance.addkey();
        pickUpSound.PlayAt(Position);
        Consume(alwaysRestocks: true);
    }

    public void destroyObj() => callDestroyCorou();

    public override void Discard()
    {
        var health = Sc_Cerveau.instance._sc_piloteHealth;
        if (Passive.Has(Passive.S029) && Roll.From0To99.AtMost(S029chance) && health.CurrentHealth < health.maxhealth)
        {
            health.InstantHealCharacter(1);
            health.healFeedback(1);
        }
        destroyObj();
    }

    protected override void Use() => pickUpKey();

    protected override void BecomeCurrent(Sc_Cerveau player) => player._sc_keyCollider = this;
}
