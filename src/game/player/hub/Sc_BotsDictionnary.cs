namespace Korvan.Game;

/// <summary>The bodies of the run, in the order in which they are spawned. It outlives scene loads.</summary>
public static class Sc_BotsDictionnary
{
    public const int PilotId = 0;
    public const int FirstHeroId = 3;

    /// <summary>From character id to player id.</summary>
    public static readonly OrderedDictionary<int, int> dict = [];

    public static void AddToDictionnary(int botId, int playerId) => dict.Add(botId, playerId);

    public static void Reset() => dict.Clear();

    /// <summary>Fills the table with the pilot and one hero.</summary>
    public static void Choose(int heroId)
    {
        Reset();
        AddToDictionnary(PilotId, playerId: 0);
        AddToDictionnary(heroId, playerId: 0);
    }
}
