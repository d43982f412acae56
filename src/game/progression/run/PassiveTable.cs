namespace Korvan.Game;

/// <summary>One branch's table from passive code to learnt flag. It sits on the player and holds every code.</summary>
/// <param name="codes">The codes of the branch.</param>
/// <param name="testCode">The passive that <see cref="activateTesPassif"/> grants.</param>
/// <param name="leftOutOfAll">The passives that <see cref="activateAll"/> does not grant.</param>
public abstract class PassiveTable<T>(IReadOnlyList<string> codes, string testCode, string[] leftOutOfAll)
    : Singleton<T>
    where T : PassiveTable<T>
{
    protected Dictionary<string, bool> Flags { get; } = codes.ToDictionary(code => code, _ => false);

    /// <summary>Forgets every passive; the codes stay in the table.</summary>
    public void clearPassives()
    {
        foreach (string code in Flags.Keys)
            Flags[code] = false;
    }

    /// <summary>For testers: sets nearly every flag.</summary>
    public void activateAll()
    {
        foreach (string code in Flags.Keys)
            Flags[code] = !leftOutOfAll.Contains(code);
    }

    /// <summary>For testers: sets one flag.</summary>
    public void activateTesPassif() => Flags[testCode] = true;
}
