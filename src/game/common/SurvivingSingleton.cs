namespace Korvan.Game;

/// <summary>A single instance that lives as long as the app. A later scene's copy destroys its whole entity.</summary>
public abstract class SurvivingSingleton<T> : Singleton<T>
    where T : SurvivingSingleton<T>
{
    private protected sealed override void Settle() => Entity.Root.SurvivesLoads = true;

    private protected sealed override void RemoveDuplicate() => Entity.Destroy();
}
