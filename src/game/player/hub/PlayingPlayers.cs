namespace Korvan.Game;

/// <summary>Puts the player into the biome scene, with the bodies that the character table names.</summary>
public sealed class PlayingPlayers : Singleton<PlayingPlayers>
{
    /// <summary>The player without bodies.</summary>
    public Template playerPrefab = null!;

    /// <summary>The bodies, by character id.</summary>
    public List<Template?> characterPrefabs = [];

    private Entity MainPlayer = null!;

    public static Entity GetPlayerObject(int playerId = 0) => instance.MainPlayer;

    public void manualStart()
    {
        MainPlayer = playerPrefab.Build();
        MainPlayer.Name = ObjectNames.Player1;
        foreach (var (character, player) in Sc_BotsDictionnary.dict)
        {
            if (player != 0)
                continue;
            var body =
                characterPrefabs[character] ?? throw new InvalidOperationException($"No body has the id {character}.");
            MainPlayer.AddChild(body.Build()).Require<Sc_ActiveCharacter>().GetRefs();
        }
        Scene.Add(MainPlayer);

        MainPlayer.Require<_Sc_playerAnimState>().GetRefs();
        var hub = MainPlayer.Require<Sc_Cerveau>();
        hub.GetChilds();
        hub.PopulateMap();
        Input.EnableMap(InputMaps.Menu, false);
        Input.EnableMap(InputMaps.Default);
    }

    protected override void OnInstanceDestroyed() => MainPlayer = null!;
}
