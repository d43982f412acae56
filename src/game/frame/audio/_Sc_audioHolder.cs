namespace Korvan.Game;

/// <summary>A pooled emitter that plays one sound, and returns to its pool when its lifetime is over.</summary>
public sealed class _Sc_audioHolder : Component
{
    public const float DefaultLifetime = 10;

    private const float HearingDistance = 140;
    private const float FadeSeconds = 0.6f;

    private static readonly Curve SmoothFall = new(new Curve.Key(0, 1), new Curve.Key(1, 0));

    public Curve distanceCurve = SmoothFall;

    public float audioHolderLifetime = DefaultLifetime;
    public SoundSource myAudioSource = null!;

    private readonly Action expire;

    public _Sc_audioHolder() => expire = Expire;

    /// <summary>Counts the sounds started here, so that whoever keeps the holder can tell when it has moved on to another.</summary>
    public int Use { get; private set; }

    public void ManualStart(_Sc_audioEvent audio, float lifetime, bool useDistance, bool specialSpeed, float speed)
    {
        Use++;
        if (useDistance)
            setAudioSourceDistanceValue();
        else
            resetAudioSourceDistanceValue();
        audioHolderLifetime = lifetime;
        audio.Play(myAudioSource, playOneShot: true, specialSpeed, speed);
        RunAfter(lifetime, expire);
    }

    public void setTransform(Vector2 position) => Position = position;

    /// <summary>Ends the sound early, with a short fade.</summary>
    public void forceDesactivate()
    {
        StopAll();
        Run(FadeAway());
    }

    protected override void OnCreated() => myAudioSource = Require<SoundSource>();

    private void setAudioSourceDistanceValue()
    {
        myAudioSource.IsPositional = true;
        myAudioSource.RollOff = distanceCurve;
        myAudioSource.Range = HearingDistance;
    }

    private void resetAudioSourceDistanceValue() => myAudioSource.IsPositional = false;

    private IEnumerator<Wait> FadeAway()
    {
        float startVolume = myAudioSource.Volume;
        while (myAudioSource.Volume > 0)
        {
            myAudioSource.Volume -= startVolume * Time.Delta / FadeSeconds;
            yield return Wait.Frame;
        }
        myAudioSource.Volume = 1;
        Expire();
    }

    private void Expire()
    {
        myAudioSource.Stop();
        Entity.Active = false;
    }
}
