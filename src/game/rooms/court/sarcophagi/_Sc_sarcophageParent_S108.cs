namespace Korvan.Game;

/// <summary>The three sarcophagi, of which it curses one.</summary>
public sealed class _Sc_sarcophageParent_S108 : Component
{
    private const int Candidates = 3;

    private List<_Sc_interact_S108> sarcophageList = [];

    /// <summary>Removes every sarcophagus but the cursed one, opened or not.</summary>
    public void destroySarco()
    {
        foreach (var sarcophagus in sarcophageList)
            if (sarcophagus != null && !sarcophagus.isCursed)
                sarcophagus.destroyMe();
    }

    protected override void OnStart()
    {
        int diceRoll = Rng.Rules.Range(0, Candidates);
        sarcophageList = Entity.GetAllInChildren<_Sc_interact_S108>();
        foreach (var (index, sarcophagus) in sarcophageList.Index())
            sarcophagus.isCursed = index == diceRoll;
    }
}
