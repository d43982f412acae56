namespace Korvan.Game;

/// <summary>The three crystals, which all break when one is chosen.</summary>
public sealed class _Sc_CrystalsManager_S110 : Component
{
    public List<_Sc_interact_S110> crystals = [];
    public float strenght = 1;
    public int vibrato = 10;
    public float randomness = 90;

    /// <summary>Takes the crystals out of reach and makes them tremble.</summary>
    public void launchSpawning(float shakeTime)
    {
        foreach (var crystal in crystals)
        {
            crystal.Require<Collider>().Enabled = false;
            crystal.visual.ShakePosition(shakeTime, strenght, vibrato, randomness, fadeOut: false);
        }
    }

    public void desactivation() => crystals.ForEach(crystal => crystal.Break());
}
