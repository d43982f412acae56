namespace Korvan.Game;

/// <summary>An earlier HUD for two players, which shows a health package for each one that it finds.</summary>
public sealed class _Sc_HudDisplay : Component
{
    public string targetTag = Tags.Player;
    public Entity healhPackageP1 = null!;
    public Entity healhPackageP2 = null!;

    protected override void OnStart()
    {
        int players = Scene.AllByTag(targetTag).Count(player => player.Get<_Sc_inputManager>() != null);
        if (players is 1 or 2)
            (healhPackageP1.Active, healhPackageP2.Active) = (true, players == 2);
    }
}
