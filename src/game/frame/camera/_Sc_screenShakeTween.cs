namespace Korvan.Game;

/// <summary>The camera shake that hits, shots and explosions ask for, as strong as the options allow.</summary>
public sealed class _Sc_screenShakeTween : Singleton<_Sc_screenShakeTween>
{
    public bool lowScreenShake;

    /// <summary>0 none, 1 normal, 2 soft. It is also what force and vibrato are divided by.</summary>
    public int shakePowerMode = 1;

    private Entity trueCam = null!;
    private bool unstopable;

    /// <summary>Replaces the running shake, unless that one was sent as unstoppable.</summary>
    public void Shake(
        float duration,
        float force,
        int vibrato = 50,
        float randomness = 90,
        bool snapping = false,
        bool fadeOUt = true,
        bool shakeTrueCam = false,
        bool unstopableSent = false
    )
    {
        if (unstopable)
            return;
        if (unstopableSent)
        {
            unstopable = true;
            RunAfter(duration, () => unstopable = false);
        }
        if (shakePowerMode == 0)
            return;

        var shaken = shakeTrueCam ? trueCam : Entity;
        var strength = (lowScreenShake ? force * 0.5f : force) / shakePowerMode;
        Tweens.Rewind(shaken);
        shaken.ShakePosition(duration, strength, vibrato / shakePowerMode, randomness, snapping, fadeOUt);
    }

    protected override void OnInstanceCreated()
    {
        trueCam = Entity[0];
        shakePowerMode = _Sc_OptionsToSave.instance.screenShakeMode;
    }
}
