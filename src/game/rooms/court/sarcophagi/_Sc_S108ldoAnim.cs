namespace Korvan.Game;

/// <summary>Gives a sarcophagus one of its looks, and opens it.</summary>
public sealed class _Sc_S108ldoAnim : SetPieceDriver
{
    public const int SkinCount = 8;

    public static string SkinName(int skinToSet) => $"0{skinToSet}";

    public void setOpenANim() => myAnimator.SetBool("open", true);

    protected override void OnStart() => Require<Rig>().SetSkin(SkinName(Rng.Visual.Range(0, SkinCount)));
}
