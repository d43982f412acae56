namespace Korvan.Game;

/// <summary>Dresses a turret in the colour of its kind, and unfolds it.</summary>
public sealed class _Sc_ctTourelleAnimations : StartDeathAnimations
{
    private static readonly string[] Skins = ["GRIS", "ROUGE", "JAUNE", "BLEU"];

    public void getSkin(int type)
    {
        if (type >= 0 && type < Skins.Length)
            setSkin(Skins[type]);
    }

    public void setSkin(string skinName)
    {
        var rig = Entity[0].Require<Rig>();
        rig.SetSkin(rig.HasSkin(skinName) ? skinName : Skins[0]);
        startAnim();
    }
}
