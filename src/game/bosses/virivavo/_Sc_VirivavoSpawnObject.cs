namespace Korvan.Game;

/// <summary>Virivavo's entrance: three satellites shake and vanish one by one, and the crystal that they held cracks.</summary>
public sealed class _Sc_VirivavoSpawnObject : Component
{
    /// <summary>From the launch to the moment at which the crystal gives way.</summary>
    public const float SecondsToBurst = 5.55f;

    private const int FirstSatellite = 1;
    private const int Satellites = 3;

    private const float Beat = 0.5f;

    public _Sc_ParticleManager satelliteFx1 = null!;
    public _Sc_ParticleManager satelliteFx2 = null!;
    public _Sc_ParticleManager satelliteFx3 = null!;
    public _Sc_ParticleManager spawnFx = null!;

    private Entity crystal => Entity[0];
    private Entity socleLight => Entity[4];
    private Entity crystalShadow => Entity[5];

    public void spawnLaunch()
    {
        for (int i = 0; i < Satellites; i++)
            Satellite(i).Active = Satellite(i).Require<Rig>().Enabled = true;
        SetCracking(false);
        Run(Entrance());
    }

    private static void Shake(float seconds, float force) => Tremor.ShakeCamera(seconds, force, inner: true);

    private static void Play(_Sc_ParticleManager effect)
    {
        effect.Entity.Active = true;
        effect.manualStart();
    }

    private Entity Satellite(int index) => Entity[FirstSatellite + index];

    private IEnumerator<Wait> Entrance()
    {
        Shake(7.5f, 1);
        Strain(0, satelliteFx1);
        yield return Wait.Seconds(Beat);
        Strain(1, satelliteFx2);
        yield return Wait.Seconds(Beat);
        Strain(2, satelliteFx3);
        yield return Wait.Seconds(3 * Beat);

        Break(0, strength: 1);
        yield return Wait.Seconds(Beat);
        Break(1, strength: 1.75f);
        yield return Wait.Seconds(Beat);
        Break(2, strength: 2.5f);
        Shake(3, 1.5f);
        SetCracking(true);
        Play(spawnFx);
        yield return Wait.Seconds(1.25f);

        crystal.ShakeScale(1, 0.75f, vibrato: 25, randomness: 45);
        yield return Wait.Seconds(0.8f);
        socleLight.Active = false;
        Shake(0.25f, 15);
        yield return Wait.Seconds(0.25f);
        Shake(1.25f, 0.75f);
    }

    private void Strain(int index, _Sc_ParticleManager effect)
    {
        Satellite(index).Require<Rig>().TimeScale = 0;
        Satellite(index).ShakeScale(10, 3, vibrato: 75);
        Play(effect);
    }

    private void Break(int index, float strength)
    {
        Satellite(index).Active = false;
        crystal.ShakeScale(0.3f, strength, vibrato: 50);
        Shake(0.3f, 3.5f);
    }

    private void SetCracking(bool cracking)
    {
        foreach (var part in (ReadOnlySpan<Entity>)[crystal, crystalShadow])
        {
            var animator = part.Require<Animator>();
            animator.SetBool("idle", !cracking);
            animator.SetBool("spawn", cracking);
        }
    }
}
