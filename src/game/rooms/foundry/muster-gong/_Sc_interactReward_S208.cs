namespace Korvan.Game;

/// <summary>The stand that pays for the waves cleared so far, and so ends the gong's offer.</summary>
public sealed class _Sc_interactReward_S208 : SetPiece
{
    public const int LastPhase = 4;

    private static readonly Wait Beat = Wait.Seconds(0.3f);

    public Entity FxParent = null!;
    public _Sc_Interact_S208 _sc_interactS208 = null!;

    /// <summary>Its three entries are the prizes of the second, third and fourth waves.</summary>
    public _Sc_spawnObject_S103 _sc_spawnObject = null!;
    public _Sc_audioEvent? startSound;
    public _Sc_audioEvent? endSound;

    public override void Interact()
    {
        if (!canInteract)
            return;
        if (_sc_interactS208.inCombat)
            SystemMessage.instance.DisplayMessage(SystemMessage.Combat);
        else if (_sc_interactS208.currentPhase == 0)
            SystemMessage.instance.DisplayMessage(SystemMessage.CantInteract);
        else if (TryBeginUse())
            Run(PayOut(_sc_interactS208.currentPhase));
    }

    private IEnumerator<Wait> PayOut(int phase)
    {
        _sc_interactS208.canInteract = false;
        _sc_interactS208.myCombatRoom.ForgoWaves();
        startSound.PlayAt(Position);
        if (phase < LastPhase)
        {
            _sc_interactS208.setGoDown();
            yield return Wait.Seconds(1.75f);
        }
        _sc_interactS208.setSocleState(ending: true);
        Effects.Play(EffectTags.S208RewardSpawnFx, FxParent.Position);
        yield return Wait.Seconds(0.65f);
        _sc_spawnObject.fromShop = false;
        yield return Beat;
        DropCoins(crebukWaves: 3);
        for (int wave = 2; wave <= Math.Min(phase, LastPhase); wave++)
        {
            yield return Beat;
            if (wave == LastPhase)
                DropCoins(crebukWaves: 4);
            DropItem(_sc_spawnObject.Items[wave - 2]);
        }
    }

    private void DropCoins(int crebukWaves)
    {
        _Sc_debugMoneySpawner.instance.instantiateMoney(Position, Currency.Crebuks, crebukWaves);
        _Sc_debugMoneySpawner.instance.instantiateMoney(Position, Currency.Nanites, 1);
    }

    private void DropItem(_Sc_objectSpawned_S103 entry)
    {
        _sc_spawnObject.spawnItem(entry.objectToSpawn, _sc_spawnObject.Entity, entry, entry.objectName);
        endSound.PlayAt(Position);
    }
}
