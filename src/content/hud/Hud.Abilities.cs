namespace Korvan.Content;

public static partial class Hud
{
    private const float PlateWidth = 384;
    private const float SlotSide = 128;
    private const float WeaponCornerScale = 0.86f;
    private static readonly Vector2 SlotPlace = new(-Margin - PlateWidth - 4, 10);

    private static Entity AddWeaponCorner(Entity parent)
    {
        var corner = parent
            .AddCorner("Weapon", Anchor.BottomRight)
            .AddChild("Weapon corner")
            .Sized(Margin + PlateWidth + SlotSide, SlotSide + 10)
            .At(Anchor.BottomRight);
        corner.LocalScale = new(WeaponCornerScale);
        corner.GivingWay(Manners.HudGauge);
        return corner;
    }

    private static _Sc_AbilityHudParentAnimator AddAbilityBar(Entity parent)
    {
        var slide = new Slide(parent.AddBox("Abilities"), y: -80);
        slide.Between([When.True("open"), When.True("startOpen")], [When.True("close"), When.True("hidden")]);
        var bar = new _Sc_AbilitiesHud
        {
            rarityColourList = [Palette.Common, Palette.Epic, Palette.Legendary],
            inactiveColour = Palette.IronLight,
        };
        bar.AbilityTable.Add(AddWeaponPlate(slide.Content, bar));
        bar.AbilityTable.Add(AddAbilitySlot(slide.Content));
        slide.Widget.Add(bar);
        AddDials(parent, slide.Content);
        return slide.Widget.Add<_Sc_AbilityHudParentAnimator>();
    }

    private static AbilityObject AddWeaponPlate(Entity parent, _Sc_AbilitiesHud bar)
    {
        var plate = parent.AddImage("ui/hud-weapon").Sized(PlateWidth, 120).At(Anchor.BottomRight, -Margin, 12).Entity;
        var damage = plate.AddRow(12).At(Anchor.TopLeft, 138, -18);
        damage.AddLocalised("hudDamage", TextStyles.Caption);
        bar.damageText = damage.AddText("0", TextStyles.Value);

        bar.puceMaster = plate.AddBox("Chips");
        for (int i = 0; i < _Sc_weaponData.MostSlots; i++)
            bar.pucesSlots.Add(AddChipSocket(bar.puceMaster, i));

        var slot = plate.AddChild("Weapon").Sized(SlotSide).At(Anchor.Left, 8);
        return Slot(slot, SlotContent.Weapon, iconSide: 92);
    }

    private static _Sc_chipSlotWeaponHudAnimation AddChipSocket(Entity row, int place)
    {
        var socket = row.AddImage("ui/chip-socket", 50)
            .At(Anchor.BottomLeft, 132 + place * 45, 14)
            .Pivoted(Anchor.Centre)
            .Entity;
        var mark = socket.AddImage("ui/chip-rim", 44);
        var icon = socket.AddImage("icons/chips/damage", 38);
        mark.Enabled = icon.Enabled = false;
        socket.Active = place == 0;
        socket.Animated(
            Controllers
                .FollowBools("idle", "idleEmpty", "active", "change", "desactivate")
                .With("idle", socket.Still())
                .With("active", socket.Pop())
                .With("change", socket.Bump(1.5f))
                .With("desactivate", new Clip().Scale(socket, (0, 1), (0.2f, 0)))
        );
        return socket.Add(new _Sc_chipSlotWeaponHudAnimation { mark = mark, icon = icon });
    }

    private static AbilityObject AddAbilitySlot(Entity parent)
    {
        var slot = parent
            .AddImage("ui/hud-dial", SlotSide)
            .At(Anchor.BottomRight, SlotPlace.X, SlotPlace.Y)
            .Pivoted(Anchor.Centre)
            .Entity;
        var ability = Slot(slot, SlotContent.Tactical, iconSide: 72);
        slot.AddGlyph(ActionType.Ability, 40).At(Anchor.BottomLeft, -4, 2);
        return ability;
    }

    private static AbilityObject Slot(Entity slot, SlotContent type, float iconSide)
    {
        slot.Add<UiGroup>();
        var held = slot.AddBox("Held");
        var rarity = held.AddHalo(Palette.Common, 110);
        var icon = held.AddImage("icons/gun-cadet", iconSide);
        var shade = slot.AddRadial("ui/disc", Palette.Ivory.WithAlpha(0.25f), 84);
        var seconds = slot.AddText("", TextStyles.Hud with { Size = 40 }, 80);
        var badge = slot.AddPatch(Palette.Ink, 44, 34).At(Anchor.BottomRight, 6, -4);
        slot.Animated(
            Controllers
                .FollowBools("idle", "idleEmpty", "spawn", "close", "new", "ready")
                .With("idle", held.Still())
                .With("idleEmpty", held.Still(0))
                .With("spawn", held.Pop())
                .With("close", new Clip().Eased(Ease.In).Scale(held, (0, 1), (0.3f, 0)))
                // The picture changes at half a second, and the slot is never empty.
                .With("new", new Clip().Scale(held, (0, 1), (0.3f, 1), (0.5f, 0.5f), (0.65f, 1.25f), (0.8f, 1)))
                .With("ready", held.Bump(1.4f))
        );
        return new()
        {
            type = type,
            parentAbility = slot,
            backgroundAbility = rarity,
            pictoAbility = icon,
            fillGaugeAbility = shade,
            coolDownText = seconds,
            backgroundUsesAbility = badge,
            useNumberText = badge.Entity.AddText("0", TextStyles.Value, 40),
            _abilityAnimatorWeapon = slot.Add<_Sc_AbilityHudAnimationWeapon>(),
            _abilityAnimator = slot.Add<_Sc_AbilityHudAnimator>(),
        };
    }

    /// <param name="slots">Comes and goes with the pilot, and the dial of the pilot's ability with it.</param>
    private static void AddDials(Entity parent, Entity slots)
    {
        var root = parent.AddBox("Dials");
        var pilot = slots
            .AddChild("Dial of the pilot")
            .Sized(SlotSide)
            .At(Anchor.BottomRight, SlotPlace.X, SlotPlace.Y)
            .Pivoted(Anchor.Centre);
        var korvan = root.AddImage("ui/hud-dial", SlotSide)
            .At(Anchor.BottomRight, -Margin, 10)
            .Pivoted(Anchor.Centre)
            .Entity;
        korvan.PoppingIn().Active = false;
        var attack = korvan.AddImage("title/emblem", 72);
        korvan.AddGlyph(ActionType.SubAttack, 40).At(Anchor.BottomLeft, -4, 2);
        root.Add(
            new _Sc_radialCoolDown
            {
                pilot = Dial(pilot),
                robot = Dial(korvan),
                robotAttackIcon = attack,
                refusedSound = Sounds.AbilityNotReady,
            }
        );
    }

    private static CooldownDial Dial(Entity mount)
    {
        const float Ring = 100;
        var dial = mount.AddBox("Dial");
        var track = dial.AddImage("ui/hud-ring", Ring).Tinted(Palette.Ink.WithAlpha(0.6f));
        var fill = dial.AddRadial("ui/hud-ring", Palette.Energy, Ring);
        track.Enabled = false;
        dial.BumpingOn(1.15f, "Start", "Ready");
        return new(mount, dial.Add<UiGroup>(), fill, track);
    }
}
