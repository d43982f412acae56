/*
 * Hands its own list to Scene.All to be filled.
 */
namespace Korvan.Game;

/// <summary>Lists the dungeon's lights.</summary>
public sealed class _Sc_SetLights2dLayers : Component
{
    public readonly List<Light> lights = [];

    public void findLights() => Scene.All(lights);
}
