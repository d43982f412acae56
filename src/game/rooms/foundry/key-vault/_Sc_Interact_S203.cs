namespace Korvan.Game;

/// <summary>The terminal that opens a vault for three keys. A lockpick stands in for any of them.</summary>
public sealed class _Sc_Interact_S203 : SetPiece
{
    public const float OpeningSeconds = 1.417f;

    private const int Unlocking = 1;
    private const int Opening = 2;
    private const int KeySound = 0;
    private const int OpenSound = 1;

    private static readonly string[] LockStates = ["idleClose", "unlock", "open", "idleOpen"];

    /// <summary>The lock's.</summary>
    public Animator myAnimator = null!;
    public float unlockShakeDelay;
    public float openDelay;
    public float openCollDelay;
    public float finalStompDelay;
    public int keyCost = 3;
    public Collider coll = null!;
    public _Sc_S203TerminalAnimState _terminalAnim = null!;
    public Template? keyFeedbackPrefab;
    public Entity keyFeeadBackSpawnPoint = null!;
    public _Sc_audioEvent? openSound;
    public _Sc_audioEvent? keySound;

    /// <summary>The keys that are still needed.</summary>
    public int currentKey;

    private int lockState;

    public bool unlock => lockState == Unlocking;

    protected override string PromptKey => "interactionOpen";

    public override void Interact()
    {
        if (!canInteract)
            return;
        if (_Sc_KeysInventory.instance.keysNumber <= 0 && !Passive.Has(Passive.S011))
        {
            SystemMessage.instance.DisplayMessage(SystemMessage.NoKey);
            return;
        }
        _Sc_KeysInventory.instance.removeKey(1);
        keyUseFeedback();
        forceOpen();
    }

    /// <summary>Counts one key without taking it.</summary>
    public void forceOpen()
    {
        if (!canInteract)
            return;
        currentKey--;
        playOpenSound(KeySound);
        _terminalAnim.ShowKeysLeft(currentKey);
        if (currentKey == 0 && TryBeginUse())
            Run(Open());
    }

    public void SetState(int state)
    {
        if (state >= 0 && state < LockStates.Length)
            lockState = state;
        SetAnimator();
    }

    public void SetAnimator() => myAnimator.SetOnly(LockStates[lockState], LockStates);

    public void playOpenSound(int sound)
    {
        if (sound == KeySound)
            keySound.PlayFlat(lifetime: 0.65f);
        else if (sound == OpenSound)
            openSound.PlayFlat(lifetime: 15);
    }

    public void keyUseFeedback() =>
        keyFeedbackPrefab
            ?.Spawn(keyFeeadBackSpawnPoint.Position)
            .GetInChildren<_Sc_setTextValueKey>()
            ?.receiveTextRemove("1");

    protected override void OnCreated() => currentKey = keyCost;

    protected override void OnArrived() => ThePlayer.Hub.interactS203 = this;

    protected override void OnLeft()
    {
        if (ThePlayer.Hub.interactS203 == this)
            ThePlayer.Hub.interactS203 = null;
    }

    private IEnumerator<Wait> Open()
    {
        yield return Wait.Seconds(_Sc_S203TerminalAnimState.StepSeconds);
        playOpenSound(OpenSound);
        Quake.Jolt(0.12f, 0.9f);
        SetState(Unlocking);
        yield return Wait.Seconds(unlockShakeDelay);
        Effects.Play(EffectTags.S203LdoFx, myAnimator.Position);
        Quake.Jolt(0.12f, 0.9f);
        yield return Wait.Seconds(openDelay);
        Quake.Jolt(OpeningSeconds, 0.1f);
        SetState(Opening);
        yield return Wait.Seconds(openCollDelay);
        coll.Entity.Active = false;
        yield return Wait.Seconds(finalStompDelay);
        Quake.Jolt(0.15f, 1);
    }
}
