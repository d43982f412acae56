namespace Korvan.Game;

/// <summary>Shows the floor under a door that suits the biome. The later biomes use the first.</summary>
public sealed class _Sc_SetDoorSoilType : Component
{
    private const int BiomesWithOwnSoil = 2;

    public List<Entity> SoilsList = [];

    protected override void OnStart()
    {
        bool ownSoil = _Sc_roundManager.currentBiome < BiomesWithOwnSoil;
        int shown = ownSoil ? _Sc_roundManager.currentBiome : 0;
        for (int i = 0; i < SoilsList.Count && (ownSoil || i < BiomesWithOwnSoil); i++)
            SoilsList[i].Active = i == shown;
    }
}
