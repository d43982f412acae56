namespace Korvan.Game;

/// <summary>Loads a scene by its index, with no loading screen.</summary>
public sealed class SimpleLoadScene : Component
{
    public void LoadSceneAt(int index) => Scenes.Load(index);
}
