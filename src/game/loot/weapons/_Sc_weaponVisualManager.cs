namespace Korvan.Game;

/// <summary>The pooled look of a lying weapon: its picture, on the first child, in the glow of its rarity.</summary>
public sealed class _Sc_weaponVisualManager : Component
{
    public void changeVisual(_Sc_weaponData weapon, bool fromSpawn)
    {
        var rig = Entity[0].Require<Rig>();
        rig.Data = weapon.pickUpVisual;
        rig.Reinitialize();
        if (!fromSpawn)
            Entity.ShakeScale(0.3f, strength: 0.65f, vibrato: 15, randomness: 60);
    }
}
