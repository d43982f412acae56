/*
 * Runs a tester's panel that outlives scene loads and applies cheats to whichever player exists at
 * the time. OnCreated keeps one copy, builds a tab button for each panel, then binds the buttons
 * and the scene events. A click on a player cheat passes through Bind and WithPlayer, which do
 * nothing when there is no player. The one-shot and god mode switches keep their state in their
 * off buttons: while one is active, OnFrame applies its cheat again on each frame.
 */
namespace Korvan.Game;

/// <summary>The tester's panel and its general tab. The back-quote key or a third finger shows and hides it.</summary>
public sealed partial class CheatGeneral : CheatPanel
{
    /// <summary>
    /// Also the mark by which SetOneShotKill recognises its own value, so a weapon's real damage
    /// should not equal it.
    /// </summary>
    private const float OneShotDamage = 1000;
    private const int BonusXp = 1;
    private const int LowestSensitivity = 1;
    private const int HighestSensitivity = 10;

    private static CheatGeneral? live;

    /// <summary>Without this the panel removes itself.</summary>
    public bool m_BuildForReview;
    public Entity m_MainCanvas = null!;
    public Button m_ButtonOneShotKill_On = null!;
    public Button m_ButtonOneShotKill_Off = null!;
    public Button m_ButtonGodMode_On = null!;
    public Button m_ButtonGodMode_Off = null!;
    public Button m_ButtonAddMoney = null!;
    public Button m_ButtonAddSkillPoint = null!;
    public Button m_ButtonAddExperience = null!;
    public Button m_ButtonAddEnergy = null!;
    public Button m_ButtonSensitivityPlus = null!;
    public Button m_ButtonSensitivityMinus = null!;
    public Button m_ButtonRateApp = null!;
    public Label m_SensitivityValue = null!;
    public Entity m_PanelsRoot = null!;
    public Template m_PanelButtonPrefab = null!;

    /// <summary>The tabs; the first is shown at the start.</summary>
    public CheatPanel[] m_Panels = [];

    private CheatPanel? lastSelectedPanel;
    /// <summary>
    /// The weapon's own damage, put back when the one-shot switch is turned off.
    /// </summary>
    private float m_OriginalDamage;

    public static CheatGeneral instance => live!;

    public static CheatGeneral Instance => instance;

    public static bool Exists => live != null;

    /// <summary>Does something to the player, if there is one, and then puts the panel away.</summary>
    public static void GrantAndHide(Action<Sc_Cerveau> grant) =>
        WithPlayer(hub =>
        {
            grant(hub);
            instance.Show(false);
        });

    public void Show(bool shown)
    {
        // Opening and closing both refresh the sensitivity label, as a step of 0 still rounds,
        // clamps and writes the value.
        m_MainCanvas.Active = shown;
        ChangeSensitivity(0);
    }

    public void ShowPanel(CheatPanel panel)
    {
        // The old tab is deselected first, so that choosing the current tab again leaves it
        // selected.
        lastSelectedPanel?.Select(false);
        panel.Select(true);
        lastSelectedPanel = panel;
    }

    protected override void OnCreated()
    {
        // Must come before anything is bound, or a copy about to be destroyed would add tabs and
        // listen to events.
        if (!m_BuildForReview || Exists)
        {
            Entity.Destroy();
            return;
        }
        live = this;
        Entity.SurvivesLoads = true;
        foreach (var panel in m_Panels)
            AddTabButton(panel);
        // Has to follow the loop, because AddTabButton deselects each panel it adds. It also needs
        // at least one panel in m_Panels.
        ShowPanel(m_Panels[0]);
        BindCheats();
        BindJumps();
        Scenes.Loaded += ForgetRooms;
        GameEvents.OnDungeonGenerated += ListRooms;
        _Sc_CheckPointCollider.OnCheckpoint += OnCheckpoint;
    }

    protected override void OnFrame()
    {
        // The pattern matches exactly three touches, the third of which has just begun, so holding
        // the fingers down toggles the panel once and a fourth finger does nothing.
        if (Input.Pressed(Key.Backquote) || Input.Touches is [_, _, { Phase: TouchPhase.Began }])
            Show(!m_MainCanvas.Active);
        if (Sc_Cerveau.Exists)
            KeepSwitchesOn(Sc_Cerveau.instance);
    }

    protected override void OnDestroyed()
    {
        // A rejected copy comes through here too. Its handlers were never added, and removing them
        // leaves those of the live copy in place, since delegates also compare their target.
        Scenes.Loaded -= ForgetRooms;
        GameEvents.OnDungeonGenerated -= ListRooms;
        _Sc_CheckPointCollider.OnCheckpoint -= OnCheckpoint;
    }

    private static void WithPlayer(Action<Sc_Cerveau> cheat)
    {
        if (Sc_Cerveau.Exists)
            cheat(Sc_Cerveau.instance);
    }

    /// <summary>
    /// The player is looked up at each click and never captured, because the panel outlives the
    /// player of any one scene.
    /// </summary>
    private static void Bind(Button button, Action<Sc_Cerveau> cheat) => button.Clicked += () => WithPlayer(cheat);

    /// <summary>A switch is two buttons in one place, of which only the one that would change something is shown.</summary>
    private static void BindSwitch(Button on, Button off, Action<Sc_Cerveau, bool> set)
    {
        // Runs the cheat, then swaps the buttons, so an active off button means that the cheat is
        // on.
        void Turn(Sc_Cerveau hub, bool state)
        {
            set(hub, state);
            (on.Entity.Active, off.Entity.Active) = (!state, state);
        }
        Bind(on, hub => Turn(hub, state: true));
        Bind(off, hub => Turn(hub, state: false));
        // Starts the switch in its off state, with only the on button left to press.
        off.Entity.Active = false;
    }

    private void AddTabButton(CheatPanel panel)
    {
        var button = panel.m_Button = m_PanelButtonPrefab.Spawn(m_PanelsRoot).Require<Button>();
        button.Clicked += () => ShowPanel(panel);
        button.Colors = button.Colors with { Disabled = panel.m_Color };
        button.Entity.GetInChildren<Label>()!.Text = panel.m_Root.Name.ToUpperInvariant();
        panel.Select(false);
    }

    private void BindCheats()
    {
        BindSwitch(m_ButtonOneShotKill_On, m_ButtonOneShotKill_Off, SetOneShotKill);
        BindSwitch(m_ButtonGodMode_On, m_ButtonGodMode_Off, (hub, on) => hub._sc_piloteHealth.godMode = on);
        Bind(m_ButtonAddMoney, _ => _Sc_moneyManager.instance.addMoney(1000, 100, 100, Multiplier: false));
        Bind(m_ButtonAddEnergy, hub => hub._sc_energieRobot.incrementEnergyPickUp(1000, fromOnBoarding: false));
        Bind(m_ButtonAddSkillPoint, hub => hub._sc_playerExperience.levelUp());
        Bind(m_ButtonAddExperience, _ => _Sc_KorvansExperience.instance.AddXp(BonusXp, 3000));
        m_ButtonSensitivityPlus.Clicked += () => ChangeSensitivity(1);
        m_ButtonSensitivityMinus.Clicked += () => ChangeSensitivity(-1);
        m_ButtonRateApp.Clicked += () => RateAppManager.instance.Show();
    }

    /// <summary>
    /// Remembers the weapon's damage unless it is already the one-shot value. With a gun of 40,
    /// turning on stores 40 and sets 1000; later frames see 1000 and keep the 40. A new gun of 55
    /// replaces the stored value before it is raised, so turning off gives back 55.
    /// </summary>
    private void SetOneShotKill(Sc_Cerveau hub, bool on)
    {
        var gun = hub.sc_player_fire;
        if (gun.damage != OneShotDamage)
            m_OriginalDamage = gun.damage;
        gun.damage = on ? OneShotDamage : m_OriginalDamage;
    }

    /// <summary>A switch stays on, though each biome brings a new player and each weapon its own damage.</summary>
    private void KeepSwitchesOn(Sc_Cerveau hub)
    {
        if (m_ButtonOneShotKill_Off.Entity.Active)
            SetOneShotKill(hub, true);
        // Only ever raises the flag, so god mode set by other code is left alone; the off button
        // is what clears it.
        hub._sc_piloteHealth.godMode |= m_ButtonGodMode_Off.Entity.Active;
    }

    /// <summary>
    /// Rounds before it steps, then holds the result between 1 and 10: 3.4 with a step of 1 gives
    /// 4, and 10 with a step of 1 stays 10. Without a PlayerInput the label keeps its old text.
    /// </summary>
    private void ChangeSensitivity(int step)
    {
        if (!PlayerInput.Exists)
            return;
        var value = Math.Clamp(
            Maths.Round(PlayerInput.instance.SwipeDistance) + step,
            LowestSensitivity,
            HighestSensitivity
        );
        PlayerInput.instance.SwipeDistance = value;
        m_SensitivityValue.Text = $"{value}";
    }
}
