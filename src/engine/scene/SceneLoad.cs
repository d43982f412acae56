namespace Korvan.Engine;

/// <summary>A scene on its way in. Poll it from a sequence.</summary>
public sealed class SceneLoad(string sceneName, bool additive = false)
{
    /// <summary>Where <see cref="Progress"/> rests while the scene is ready but may not be activated yet.</summary>
    public const float Ready = 0.9f;

    public string SceneName => sceneName;

    /// <summary>Whether it joins the current scene instead of replacing it.</summary>
    public bool IsAdditive => additive;

    public float Progress { get; internal set; }

    public bool IsDone => Progress >= 1;

    /// <summary>Clear it to keep the old scene until it is set again.</summary>
    public bool AllowActivation { get; set; } = true;
}
