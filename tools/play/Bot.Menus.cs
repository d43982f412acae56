/*
 * Gets the bot past whatever is not play: loading, the title, speeches, menus, dialogue and the
 * end screen. Each thought begins with WorkMenus, which asks Interruption for the first matching
 * obstacle and runs the action that comes with it; only when there is none does the bot go on to
 * play. Most actions make a single input and rely on later thoughts to see the new state and take
 * the next step. LeaveEndScreen stands apart, and loops by itself until play resumes or its
 * patience ends.
 */
namespace Korvan.Tools;

internal sealed partial class Bot
{
    private const int MenuFrames = 20;

    private const float EndScreenPatience = 90;

    /// <summary>The end screen's buttons for the rewards, for playing again and for the main menu.</summary>
    private static readonly Index[] WaysOut = [1, 0, ^1];

    public bool SawCredits { get; private set; }

    /// <summary>Takes one of the ways out, a different one after each run, and says whether that led anywhere.</summary>
    public bool LeaveEndScreen(int run)
    {
        Tell("leaving the end screen");
        hands.Rest();
        // Kept from before the click, so that the loop can notice when this very player is gone.
        var player = Player;
        host.Seconds(2);
        // Runs count from 1: runs 1, 2 and 3 take buttons 1, 0 and the last, and run 4 starts
        // over. A run of 0 would give a negative index and throw.
        hands.Click(MenuFin.instance.buttons[WaysOut[(run - 1) % WaysOut.Length]].Entity);
        for (float deadline = Time.RealNow + EndScreenPatience; Time.RealNow < deadline; )
        {
            host.Seconds(1.5f);
            if (player == null || !player._sc_piloteHealth.isDead && !Pause.instance.inAMenu)
                return true;
            if (_Sc_menuReward.instance.restartButton is { IsUsable: true } restart)
                hands.Click(restart.Entity);
            else
                hands.Tap("UISubmit");
        }
        return false;
    }

    /// <summary>Deals with whatever keeps the bot from playing, and says whether anything does.</summary>
    private bool WorkMenus()
    {
        if (Interruption() is not var (name, deal))
            return false;
        Tell(name);
        // Lets go of walking and firing first, or they would stay pressed throughout the menu.
        hands.Rest();
        deal();
        hands.Wait(MenuFrames);
        return true;
    }

    /// <summary>
    /// The order matters, as the first match wins. The checks for loading, the main menu and the
    /// player's existence must precede those that read the player. Null means that nothing is in
    /// the way.
    /// </summary>
    private (string, Action)? Interruption()
    {
        if (SceneLoader.IsLoading)
            return ("waiting for a scene", () => { });
        if (Scenes.Current == SceneLoader.MenuScene)
            return ("in the main menu", StartRun);
        if (!Sc_Cerveau.Exists)
            return ("at the title", () => hands.Tap("UISubmit"));
        if (_Sc_IntroSpeech.instance.canUseSpeech)
            return ("reading a speech", () => hands.Tap("Interact"));
        if (Scene.Find<_Sc_creditsScreen>() is { inCredits: true })
            return ("watching the credits", () => SawCredits = true);
        // The guarded cases fall through to the last one, so a recap with nothing to equip, or an
        // upgrade menu already tried, is simply closed.
        if (Pause.instance.inAMenu)
            return Pause.instance.pauseState switch
            {
                Pause.PauseMode.passif => ("choosing a passive", ChoosePassive),
                Pause.PauseMode.recap when WantsToEquip => ("equipping a chip", EquipChip),
                Pause.PauseMode.weaponUpgrade when !triedUpgrade => ("upgrading the weapon", Upgrade),
                var menu => ($"closing the menu {menu}", () => hands.Tap("UICancel")),
            };
        if (_Sc_dialogueOnPnj.OfPilot.inDialogue)
            return ("listening to the pilot", () => hands.Tap("Interact"));
        if (
            !_Sc_roundManager.instance.gameHasStarted
            || _Sc_roundManager.instance.spawning
            || Pause.instance.gameIsPaused
            || Player.sc_anim.inAscenseur
        )
            return ("waiting for the controls", () => { });
        return null;
    }

    /// <summary>
    /// Takes one step per call: open the character selection, pick the hero, press play. A repeated
    /// call is harmless, since the step is worked out anew from the screen.
    /// </summary>
    private void StartRun()
    {
        var menu = Scene.Find<MainMenu>()!;
        var selection = menu.m_SelectionPerso;
        if (!selection.Entity.ActiveInScene)
            ClickOrBack(menu.m_ButtonPlay.Entity);
        else if (selection.lastSelected != options.Hero)
            ClickOrBack(selection.charSelectButtonsList[options.Hero - SelectionPerso.FirstSelectionId].Entity);
        else
            ClickOrBack(selection._playButton.Entity);
    }

    private void ClickOrBack(Entity control)
    {
        if (control.Get<Selectable>() is { IsUsable: true })
            hands.Click(control);
        else
            hands.Tap("UICancel");
    }

    private void ChoosePassive()
    {
        var menu = MenuPassif.instance;
        // Only cards that are on display and can be learnt now are candidates. When none is left,
        // a random branch is clicked instead, and a later thought looks again.
        var cards = menu.passivesButtons.FindAll(card => card.Entity.ActiveInScene && card.offer.CanBeLearnt);

        // That passive turns each lost heart into a shield for good, which leaves nothing to refill.
        if (options.Immortal && cards.Count > 1)
            cards.RemoveAll(card => card.offer.passiveData!.passiveRef == Passive.E025);
        if (cards.Count > 0)
            hands.Click(cards[dice.Next(cards.Count)].button.Entity);
        else if (menu.branches[dice.Next(menu.branches.Count)].Group.GetInChildren<Button>() is { } branch)
            hands.Click(branch.Entity);
    }

    /// <summary>
    /// Read from the bottom up, this is the usual sequence: open the weapon tab, click the free
    /// slot, then take the first chip in the inventory. The inventory must not be empty in the
    /// equip phase, because First throws.
    /// </summary>
    private void EquipChip()
    {
        var recap = PersoRecapScreen.instance;
        const int WeaponTab = 1;
        if (recap.inChipDropPhase)
            hands.Tap("UICancel");
        else if (recap.inChipEquipPhase)
            hands.Click(recap.inventory.Entries.First().Entity);
        else if (recap.menuState != WeaponTab)
            hands.Click(recap.TitlesButtons[WeaponTab].Entity);
        else
            hands.Click(recap.Slots[FreeSlot].Entity);
    }

    private void Upgrade()
    {
        // Set before the attempt, so that even a failed upgrade makes the next thought close the
        // menu rather than try again.
        triedUpgrade = true;
        host.Seconds(1);
        hands.Tap("UISubmit");
        host.Seconds(1);
    }
}
