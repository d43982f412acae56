namespace Korvan.Game;

/// <summary>Drives the dialogue box's animator, whose triggers are "open", "close" and "Pressed".</summary>
public sealed class _Sc_dialogueInterfaceAnimation : Component
{
    public void Play(string trigger) => Get<Animator>()?.SetTrigger(trigger);
}
