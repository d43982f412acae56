namespace Korvan.Game;

/// <summary>An exit zone that loads the next level once every player stands in it.</summary>
public sealed class _Sc_nextLevel : Component
{
    public string targetTag = Tags.Player;

    private int playersDone;
    private List<Entity> playerList = [];

    protected override void OnStart() =>
        playerList = Scene.AllByTag(targetTag).FindAll(player => player.Get<Sc_Cerveau>() != null);

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsPlayer(other, targetTag) && ++playersDone == playerList.Count)
            _Sc_roundManager.instance.GoToNextLevel();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (IsPlayer(other, Tags.PlayerLowerCase))
            playersDone--;
    }

    private static bool IsPlayer(Collider other, string tag) =>
        other.Entity.Tag == tag && other.Entity.Root.Get<Sc_Cerveau>() != null;
}
