namespace Korvan.Game;

/// <summary>Asks the room for minions, links or cancels them, or checks that there is room for more.</summary>
public sealed class BDT_CallMinions : AiCondition
{
    public bool isCheck;
    public bool isCancel;
    public bool createLinks;

    protected override bool Holds()
    {
        var summoner = Room[RoomLayout.MinionSummoner].Require<_Sc_SpawnMinions>();
        if (isCancel)
            summoner.cancelMinions();
        else if (isCheck)
            return summoner.minionsAlive < summoner.maxMinions;
        else
            Summon(summoner);
        return true;
    }

    private void Summon(_Sc_SpawnMinions summoner)
    {
        Log.Info("Minions_ origin");
        if (createLinks)
            summoner.linkMinions();
        else
            summoner.manualStart(Owner);
    }
}
