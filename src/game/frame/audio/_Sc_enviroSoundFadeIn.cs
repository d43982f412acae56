namespace Korvan.Game;

/// <summary>A trigger zone whose ambience fades in while the player is inside.</summary>
public sealed class _Sc_enviroSoundFadeIn : Component
{
    public float myTargetVolume = 1;
    public SoundSource? myAudioSource;
    public float interval = 0.0005f;

    private Sequence fade;

    // Changing bodies swaps one collider for another, in either order.
    private int bodiesInside;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlayer() || myAudioSource == null)
            return;
        bodiesInside++;
        if (!myAudioSource.IsPlaying)
            myAudioSource.Play();
        ReplaceFade(_Sc_fadeAudioSource.StartFadeIn(myAudioSource, interval, myTargetVolume));
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.IsPlayer() && myAudioSource != null && --bodiesInside <= 0)
            ReplaceFade(_Sc_fadeAudioSource.StartFadeOut(myAudioSource, interval, 0));
    }

    protected override void OnDisabled() => bodiesInside = 0;

    private void ReplaceFade(IEnumerator<Wait> steps)
    {
        Stop(fade);
        fade = Run(steps);
    }
}
