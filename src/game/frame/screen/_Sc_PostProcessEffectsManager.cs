namespace Korvan.Game;

/// <summary>Applies the picture options, tints the picture while the Korvan is active, and blurs it on a dash.</summary>
public sealed class _Sc_PostProcessEffectsManager : Singleton<_Sc_PostProcessEffectsManager>
{
    private const int KorvanProfile = 1;
    private const float KorvanTemperature = -35;
    private const float DashBlur = 0.5f;
    private const float DashBlurSeconds = 0.2f;

    public Curve aberationCurve = null!;
    public float totalTime = 1;
    public float speed = 1;

    private bool canGrow = true;

    public PostEffects _volume { get; private set; } = null!;

    public bool isInKorvan { get; private set; }

    private CurvePlayback Aberration => field ??= new(aberationCurve, totalTime, speed);

    public void seteffectsActive()
    {
        var options = _Sc_OptionsToSave.instance;
        _volume.Aberration.Active = options.chromaticAberration;
        _volume.Grain.Active = options.filmGrain;
        _volume.MotionBlur.Active = options.motionBlur;
        _volume.Exposure.Value = options.brightness;
    }

    /// <summary>1 when the Korvan becomes the active body, 0 otherwise.</summary>
    public void profileSettings(int profile)
    {
        isInKorvan = profile == KorvanProfile;
        _volume.WhiteBalance.Value = isInKorvan ? KorvanTemperature : 0;
        if (isInKorvan)
            canGrow = true;
        else
            _volume.Aberration.Value = 0;
    }

    public void motionBlurActivate()
    {
        _volume.MotionBlur.Value = DashBlur;
        RunAfter(DashBlurSeconds, () => _volume.MotionBlur.Value = 0);
    }

    protected override void OnInstanceCreated()
    {
        _volume = Require<PostEffects>();
        seteffectsActive();
    }

    protected override void OnFrame()
    {
        canGrow = canGrow && Aberration.Advance();
        if (canGrow)
            _volume.Aberration.Value = Aberration.Value;
    }
}
