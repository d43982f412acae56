namespace Korvan.Game;

/// <summary>A free passive of one branch, offered in a menu that cannot be left without it.</summary>
public static class ForcedPassive
{
    /// <summary>Does nothing when the branch has nothing left to learn, or when the menu refuses to open.</summary>
    public static void Offer(int branch)
    {
        var pause = Pause.instance;
        if (PassivePools.Of(branch).Count == 0 || pause.inAMenu)
            return;
        pause.PassivePause(forceOpen: true);
        if (!pause.inAMenu)
            return;
        var menu = MenuPassif.instance;
        menu.canBeClose = false;
        menu.disableBranchParent();
        menu.choseBranch(branch);
    }
}
