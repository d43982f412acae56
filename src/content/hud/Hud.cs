namespace Korvan.Content;

/// <summary>The HUD of the biome scene. It hugs the corners: the heroes, the map, the wallet and the weapon.</summary>
public static partial class Hud
{
    private const float Margin = 16;

    /// <summary>From the middle of the bottom edge to the middle of the gap between the wallet and the weapon.</summary>
    private const float FootCentre = 80;
    private const float FootWidth = 700;

    public static void AddTo(Entity scene)
    {
        AddDamageBorder(scene);
        AddMapServices(scene);
        var screen = scene.AddChild("HUD").AsScreen(underShots: true);
        var safe = screen.AddBox("Safe area");
        safe.Add<SafeArea>();

        var gauges = safe.AddGroup(ObjectNames.PilotAndRobotMaster);
        var combat = new Slide(gauges.Entity.AddBox("Combat"));
        combat.Between("Open", "Close", startsShown: true);
        var weapon = AddWeaponCorner(combat.Content);
        var money = combat.Content.AddCorner("Money", Anchor.BottomLeft);
        var purse = money.AddChild("Wallet corner").Sized(640, 72).At(Anchor.BottomLeft).UiRect;
        var frame = new _Sc_HudManagerAnim
        {
            gauges = gauges,
            iconSwitchAnimator = AddHeroCorner(combat.Content, purse),
            abilityAnimator = AddAbilityBar(weapon),
            canvasminiMapAnimator = AddMinimap(scene, safe),
            _chronoHudAnim = AddClock(safe),
            _timestampsHudAnim = _Sc_TimeStampsHudAnim.instance,
        };
        var wallet = money.AddWallet();
        AddKeys(wallet);
        wallet.GivingWay(Manners.HudPart, purse);

        screen.Add(frame);
        var levelUp = AddLevelUpNotice(safe);
        AddPointer(safe);
        var objective = AddObjectivePanel(safe);
        var cover = screen.Add(
            new HudCover
            {
                combatCanvasGroup = combat.Widget.Require<UiGroup>(),
                miniMapCanvasGroup = frame.canvasminiMapAnimator.Require<UiGroup>(),
                levelUpMessage = levelUp,
                questCanvasGroup = objective.Widget.Require<UiGroup>(),
            }
        );
        screen.Add<_Sc_EnemiesUIManager>();
        screen.Add<_Sc_CanvasReseter>();
        var bossBar = AddBossBar(safe);
        var hints = new Slide(safe.AddBox("Hints"));
        cover.hintCanvasGroupAnim = hints.Between("Open", "Close", startsShown: true);
        AddPrompt(hints.Content, bossBar, objective);
        AddTipBox(hints.Content);
        AddBanner(screen);
        AddEndTexts(screen);
    }

    /// <summary>Appends a box that shrinks into a corner of the screen for as long as a fight lasts.</summary>
    private static Entity AddCorner(this Entity parent, string name, Vector2 corner)
    {
        var box = parent.AddBox(name).Pivoted(corner);
        box.Add<SmallInFight>();
        return box;
    }

    /// <summary>A group that opens and hides with the HUD.</summary>
    private static (T Driver, Entity Content) AddHudGroup<T>(this Entity parent, string name, float x, float y)
        where T : HudGroupDriver<T>, new()
    {
        var slide = new Slide(parent.AddBox(name), x, y);
        slide.Between("startOpen", "hidden");
        return (slide.Widget.Add(new T()), slide.Content);
    }

    /// <summary>A part that the pause controller switches on and off by its canvas.</summary>
    private static Entity AddSwitchable(this Entity parent, string name)
    {
        var part = parent.AddBox(name);
        part.Add<Canvas>();
        return part;
    }

    private static void AddKeys(Entity wallet)
    {
        var tag = wallet.AddCounterTag(3);
        tag.AddImage("icons/key", 44).At(Anchor.Left, -8);
        tag.AddText("0", WalletHud.Figures, 76).Aligned(Anchor.Left).At(Anchor.Left, 40);
        tag.Add<_Sc_KeysInventory>();
    }

    private static void AddDamageBorder(Entity scene)
    {
        var screen = scene.AddChild(ObjectNames.DamageMaster).AsScreen(ScreenOrder.DeathOverlay);
        screen.Add(
            new _Sc_DamageBorderScreen
            {
                borderScreen = screen.AddStretchy("ui/hud-border").Stretched().Tinted(Palette.Rose),
                healthColor = Palette.Rose,
                shieldColor = Palette.CobaltLight,
                feedBackDuration = 0.3f,
                feedbackAlphaCurve = Curve.Smooth((0, 0.3f), (0.1f, 0.45f), (0.6f, 0)),
                closeDeathFeedbackAlphaCurve = Curve.Smooth((0, 0.55f), (1.2f, 0.25f), (2.4f, 0.55f)).Looping(),
            }
        );
    }
}
