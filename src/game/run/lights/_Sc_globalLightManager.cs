namespace Korvan.Game;

/// <summary>Gives the ambient light on its object the biome's colour.</summary>
public sealed class _Sc_globalLightManager : Singleton<_Sc_globalLightManager>
{
    public List<lightDatas> biomeLightProfile = [];

    private AmbientLight globalLight => Require<AmbientLight>();

    public void setValues(int biome)
    {
        if (biomeLightProfile.ElementAtOrDefault(biome) is (_, var color, var intensity))
            globalLight.Color = new Color(color.R * intensity, color.G * intensity, color.B * intensity);
    }
}
