namespace Korvan.Game;

/// <summary>Carries the upgrades that were picked before a run to the Korvan's attacks in every biome.</summary>
public sealed class _Sc_ComposUpList : SurvivingSingleton<_Sc_ComposUpList>
{
    /// <summary>The upgrades of the primary attack.</summary>
    public List<ComposUpTir1> ComposUpTir1Table = [];

    /// <summary>The upgrades of the secondary attack.</summary>
    public List<ComposUpTir1> ComposUpTir2Table = [];
    public List<string> pickedComposUpIds = [];

    public void updateNewComposUpList(string newId, bool add)
    {
        if (!add)
            pickedComposUpIds.Remove(newId);
        else if (!pickedComposUpIds.Contains(newId))
            pickedComposUpIds.Add(newId);
    }

    public void getSelectCompousUp(string composupId)
    {
        Select(ComposUpTir1Table, composupId);
        Select(ComposUpTir2Table, composupId);
    }

    public void loopThrougPickedComposUp()
    {
        pickedComposUpIds.ForEach(getSelectCompousUp);
        SendAllComposUp();
    }

    /// <summary>Leaves each of the Korvan's attacks with exactly its selected upgrades.</summary>
    public void SendAllComposUp()
    {
        if (!Sc_Cerveau.Exists)
            return;
        foreach (var accumulator in Sc_Cerveau.instance.Entity[PlayerLayout.Korvan].GetAll<_Sc_ComposUpBonus>())
        {
            accumulator.clearBonus();
            foreach (var entry in accumulator.isMainAttack ? ComposUpTir1Table : ComposUpTir2Table)
            {
                if (!entry.selected)
                    continue;
                if (App.IsDeveloper && accumulator.isMainAttack)
                    Log.Info($"CU_GetStatCalled  {entry.ComposUpName}");
                accumulator.GetBonus(entry.ComposUpdata);
            }
        }
    }

    public void ClearComposUp()
    {
        pickedComposUpIds.Clear();
        foreach (var entry in ComposUpTir1Table.Concat(ComposUpTir2Table))
            entry.selected = false;
    }

    private static void Select(List<ComposUpTir1> tier, string id)
    {
        if (tier.Find(entry => entry.id == id) is { unlocked: true } found)
            found.selected = true;
    }
}
