namespace Korvan.Game;

/// <summary>The menu where a skill point becomes a passive: first a branch, then one of three cards.</summary>
/// <remarks>It runs while time stands still, so its waits are in real time.</remarks>
public sealed class MenuPassif : Singleton<MenuPassif>
{
    private const float HudBackAfter = 0.75f;

    public Entity panel = null!;
    public _Sc_passifsMenuAnimations _sc_passifsMenuAnimations = null!;

    /// <summary>By branch number.</summary>
    public readonly List<PassiveBranchView> branches = [];
    public readonly List<PassiveCard> passivesButtons = [];

    /// <summary>Optional: by branch number, a holder that draws a sample of the branch after each pick.</summary>
    public readonly List<_Sc_randomPassive> buttons = [];
    public Entity FirstFocus = null!;
    public float timeExitmenuEchap = 1;
    public float timeExitmenuEnd;

    /// <summary>The menu is on screen.</summary>
    public bool init;
    public bool canBeOpen = true;
    public bool canBeClose;

    /// <summary>A tutorial room waits for the pick to end its fight.</summary>
    public bool isOnBoarding;
    public _Sc_TriggerSalleEnemies? roomToOpen;

    private bool canChoseBranch = true;
    private bool isForced;

    /// <summary>The picked card, counted from 1; 0 while there is none.</summary>
    private int currentCloseAnim;

    /// <summary>A passive was picked since the last opening.</summary>
    private bool chosePassif = true;

    /// <summary>This opening can be left without a pick.</summary>
    public bool MayBeLeft { get; private set; }

    public void ManualStart() => getRefs();

    /// <summary>Puts the menu in its resting state.</summary>
    public void getRefs()
    {
        if (!init)
            panel.Active = false;
    }

    public void Activation(bool active, bool isForced, bool specialOpen, bool fromS204)
    {
        this.isForced = active && isForced;
        if (!this.isForced)
            enableBranchParent();
        if (active)
            Open(mayBeLeft: !isForced && !fromS204);
        else if (init)
            Close();
    }

    public void choseBranch(int branch)
    {
        if (!canChoseBranch || !canBeOpen || PassivePools.Of(branch).Count == 0)
            return;
        StopAll();
        canBeClose = canChoseBranch = false;
        DrawOffers(branch);
        foreach (var card in passivesButtons)
            card.infoPassif(branch);
        this.IgnoreStrayPresses();
        _sc_passifsMenuAnimations.setState(_Sc_passifsMenuAnimations.Cards);
        DisplayInput.instance.SetSelectedGameObject(passivesButtons[1].button.Entity);
    }

    /// <summary>Learns the card's passive and closes the menu.</summary>
    public void EnvoiPassif(PassiveCard card)
    {
        if (!card.offer.CanBeLearnt)
            return;
        var passive = card.offer.passiveData!;
        card.offer.chosePassive(isForced);
        foreach (var other in passivesButtons)
            other.offer.passiveData = null;
        OnLearntSkillDelegate.LearnedSkill(passive);
        currentCloseAnim = passivesButtons.IndexOf(card) + 1;
        chosePassif = canBeClose = true;
        Pause.instance.ResumeGame();
    }

    public void setBranchLevelTexts()
    {
        var stats = Sc_Cerveau.instance._sc_playerPassiveStats;
        stats.getCurrentValues();
        for (int i = 0; i < branches.Count; i++)
            branches[i].Level.Text = $"{_Sc_playerPassiveStats.BranchLevel(i)}";
        branches[Passive.SurvivalBranch].Figure.Text = stats.currentHealth + "/" + stats.currentMaxHealth;
        branches[Passive.AttackBranch].Figure.Text = $"{stats.currentDamage}";
        branches[Passive.EnergyBranch].Figure.Text = "+" + stats.currentRobotTime + "%";
    }

    public void enableBranchParent() => branches.ForEach(branch => branch.Group.Active = true);

    public void disableBranchParent() => branches.ForEach(branch => branch.Group.Active = false);

    public void resetUi()
    {
        _sc_passifsMenuAnimations.myAnimator.Rebind();
        branches.ForEach(branch => branch.Level.Text = "0");
    }

    /// <summary>Shows each branch's sample on the card in that branch's place.</summary>
    public void ActualiseInfos()
    {
        foreach (var (sample, card) in buttons.Zip(passivesButtons))
            card.picture.Sprite = sample.passiveData?.passiveSprite;
    }

    /// <summary>1 makes the menu deaf to clicks, taps and the submit button, 0 lets it hear again.</summary>
    public void setButtonState(int state) => Require<Canvas>().TakesPointer = state == 0;

    protected override void OnInstanceCreated() => Require<UiGroup>().Alpha = 0;

    private void Open(bool mayBeLeft)
    {
        _Sc_dofManager.instance.toggleDof(true);
        HudCover.instance.Hide();
        StopAll();
        canBeClose = false;
        currentCloseAnim = 0;
        this.IgnoreStrayPresses();
        MayBeLeft = mayBeLeft;
        if (mayBeLeft)
            RunAfter(StrayPresses.Over, () => canBeClose = true);
        if (!isForced)
            _sc_passifsMenuAnimations.setState(_Sc_passifsMenuAnimations.Open);

        Require<UiGroup>().Alpha = 1;
        DrawSamples();
        setBranchLevelTexts();
        panel.Active = init = true;
        passivesButtons.ForEach(card => card.Entity.Active = false);
        DisplayInput.instance.SetSelectedGameObject(FirstFocus);
    }

    private void Close()
    {
        float seconds = currentCloseAnim == 0 ? timeExitmenuEchap : timeExitmenuEnd;
        if (canBeClose)
        {
            _sc_passifsMenuAnimations.setState(_Sc_passifsMenuAnimations.Close + currentCloseAnim);
            Pause.instance.SetDelayResumePlayer(seconds);
        }
        canBeClose = canBeOpen = false;
        canChoseBranch = true;
        _Sc_dofManager.instance.toggleDof(false);

        // No later than play resumes, or the HUD could come back over the next menu.
        RunAfter(Wait.Real(MathF.Min(HudBackAfter, seconds)), HudCover.instance.Show);
        RunAfter(Wait.Real(seconds), Hide);
    }

    private void Hide()
    {
        if (currentCloseAnim != 0 && isOnBoarding)
        {
            if (roomToOpen != null)
                roomToOpen.endFight();
            isOnBoarding = false;
            _Sc_onBoardingObjectiveHud.instance.objectiveProgress();
        }
        panel.Active = init = false;
        canBeOpen = true;
        Pause.instance.disablePassifMenuComponents();
    }

    private void DrawSamples()
    {
        if (!chosePassif)
            return;
        chosePassif = false;
        for (int branch = 0; branch < buttons.Count; branch++)
            buttons[branch].Init(branch, generatePassive: true);
    }

    private void DrawOffers(int branch)
    {
        bool canDraw = PassivePools.Of(branch).Distinct().Count() >= passivesButtons.Count;
        HashSet<_Sc_passiveAsset?> drawn = [];
        for (int i = 0; i < passivesButtons.Count; i++)
        {
            var offer = passivesButtons[i].offer;
            if (!canDraw)
            {
                offer.passiveData = offer.getDesiredPassive(branch, i);
                continue;
            }
            do offer.Init(branch, generatePassive: true);
            while (!drawn.Add(offer.passiveData));
        }
    }
}
