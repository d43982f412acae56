namespace Korvan.Game;

/// <summary>The change of skin by which an enemy or a boss shows a hit.</summary>
public static class HitFlash
{
    private const string BaseSkin = "Base";

    public static void StartFlash(this Rig rig) => Wear(rig, RigSkin.Hit);

    public static void EndFlash(this Rig rig)
    {
        Wear(rig, BaseSkin);
        rig.ResetSlots();
    }

    private static void Wear(Rig rig, string skin) => rig.SetSkin(rig.HasSkin(skin) ? skin : RigSkin.Default);
}
