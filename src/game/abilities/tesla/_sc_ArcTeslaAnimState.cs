namespace Korvan.Game;

/// <summary>Turns a pylon a random way, and drives its animator: 0 as it rises, 1 as it stands.</summary>
public sealed class _sc_ArcTeslaAnimState() : StateDriver("start", "idle")
{
    private Entity Visual => Entity[1];

    public void setRandomFacing()
    {
        int roll = Rng.Visual.Range(0, 101);
        if (roll > 0)
            Visual
                .Require<Rig>()
                .SetSkin(
                    roll <= 33 ? "3_4"
                    : roll <= 66 ? "DOS"
                    : "FACE"
                );
        if (Rng.Visual.Range(0, 101) > 50)
            Visual.LocalScale *= new Vector2(-1, 1);
    }
}
