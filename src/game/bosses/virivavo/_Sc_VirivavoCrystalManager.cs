namespace Korvan.Game;

/// <summary>Breaks open the husk of Virivavo's crystal, its child 3, and then sends it behind her.</summary>
public sealed class _Sc_VirivavoCrystalManager : Component
{
    public const float BreakSeconds = 1.4f;

    private const int Breaking = 1;
    private const int BackgroundOrder = 100;

    public static readonly ChildPath Husk = new(3);

    public Entity spawnFxAnchor = null!;

    private _Sc_VirivavoCrystalAnimState _crystalAnim => Entity[Husk].Require<_Sc_VirivavoCrystalAnimState>();

    public void manualStart()
    {
        _crystalAnim.SetState(Breaking);
        Effects.Play(EffectTags.MGMSpawnCrystalBreakFx, spawnFxAnchor.Position);
        _Sc_screenShakeTween.instance.Shake(BreakSeconds, 0.45f, fadeOUt: false);
        RunAfter(BreakSeconds, SendBehind);
    }

    private void SendBehind()
    {
        var renderer = Entity[Husk].Require<Rig>().Renderer;
        (renderer.SortingLayer, renderer.SortingOrder) = (SortingLayer.Background, BackgroundOrder);
        _Sc_screenShakeTween.instance.Shake(0.167f, 2, fadeOUt: false);
    }
}
