/*
 * Builds the tutorial's own objects as templates, whose delegates furnish a root entity with
 * pieces, zones, clips and game components. TutorialRooms places them and lists some, such as the
 * training targets and energy packs, on the trigger that announces their objective. The target and
 * the barricade report back through the objective HUD's instance, which must exist by the time
 * their callbacks run. Animated props pair a component with a controller that follows the integer
 * "state", and pickups on show share the pedestal from OnStand.
 */
namespace Korvan.Content;

/// <summary>The things that only the tutorial has.</summary>
public static class TutorialProps
{
    /// <summary>
    /// Matches the three pips above the board, which are wired one by one below. Another count
    /// needs another set of pips.
    /// </summary>
    private const int HitsPerTarget = 3;

    /// <summary>The area around the wreck in which the pilot notices what it lacks, wide enough to keep the bubble off its face.</summary>
    public static readonly Vector2 WreckReach = new(42, 24);

    /// <summary>
    /// Six deep along the passage, and 4 longer than the doorway is wide, so that it overlaps the
    /// door's edges and leaves no gap to slip through.
    /// </summary>
    private static readonly Vector2 BarricadeSize = new(6, Doorway.Width + 4);

    public static Template Gun =>
        OnStand(
            Pickups
                .PlacedWeapon(Weapons.Default)
                .With(root =>
                {
                    // The flags go on the weapon itself, inside the stand, because this change is
                    // applied before OnStand wraps the pickup.
                    var gun = root.Require<_Sc_weaponObject>();
                    (gun.onBoarding, gun.isOnBoardingTarget, gun.onBoardingDialData) = (
                        true,
                        true,
                        PilotLines.GunTaken
                    );
                    // Unlike the training targets, the gun is not put on its room trigger's
                    // targetsList, and it alone turns doStart off.
                    root.Add(new _Sc_onBoardingTarget { doStart = false });
                })
        );

    /// <summary>Appears with its objective, and counts as one step of it.</summary>
    public static Template Target =>
        new(
            "Training target",
            root =>
            {
                // The pips hang from the root and not from the board, so they neither rock nor
                // shrink with it.
                var pips = root.AddChild("Hits left");
                SpriteRenderer Pip(int place) => pips.AddPiece("plate#pip", SortingLayer.UI, new(1.7f * place, 5.4f));

                // Only the look is lowered by the player's ground offset. The hit zone stays
                // centred on the root.
                var look = root.AddChild("Look", new(0, -PlayerRoot.Ground));
                var board = look.Shadow(6).AddPiece("tutorial#target").Entity;
                // Swings to the given angle, back past upright by half of it, and to rest: -14
                // gives -14, 7 and 0 degrees within 0.25 seconds. Scale is set to 1 at once, as a
                // hit may cut the rising clip short and would otherwise leave the board small.
                Clip Rocking(float degrees) =>
                    new Clip()
                        .Angle(board, (0, 0), (0.05f, degrees), (0.15f, -degrees / 2), (0.25f, 0))
                        .Scale(board, (0, 1))
                        .Event(0, () => Sounds.StoneHit.PlayAt(root.Position));
                // The board swells to 1.2 for 0.08 seconds and then shrinks to almost nothing.
                // Effects and progress come at time 0, so the objective does not wait for the fall
                // to end.
                var falling = new Clip()
                    .Scale(board, (0, 1), (0.08f, 1.2f), (0.28f, 0.01f))
                    .Event(
                        0,
                        () =>
                        {
                            RunEffects.Collapse.Spawn(root.Position);
                            Sounds.CrateBreak.PlayAt(root.Position);
                            _Sc_onBoardingObjectiveHud.instance.objectiveProgress();
                        }
                    );
                // The names answer to values of the integer "state", so their order matters and a
                // new one belongs at the end. The two hit states rock opposite ways, which makes
                // successive hits look different.
                var controller = Controllers
                    .FollowInt("state", "rising", "hit", "death", "secondHit")
                    .With("rising", board.Pop(from: 0.01f, seconds: 0.4f))
                    .With("hit", Rocking(-14))
                    .With("death", falling)
                    .With("secondHit", Rocking(14));
                look.Animated(controller);

                root.AsZone(radius: 3.2f, Layers.Prop);
                root.Add<_Sc_targetAnimState>();
                root.Add(
                    new _Sc_TrainingMark
                    {
                        Objecthealth = HitsPerTarget,
                        charge1 = Pip(1),
                        charge2 = Pip(0),
                        charge3 = Pip(-1),
                    }
                );
                root.Add<_Sc_onBoardingTarget>();
            }
        );

    /// <summary>Cracked blocks inside an east door. Bringing them down with an explosion completes the objective.</summary>
    public static Template Barricade =>
        new(
            "Barricade",
            root =>
            {
                // The root is placed on the door's threshold, so moving the centre 3 to the west
                // puts the 6 deep wall just inside the room.
                var place = new Vector2(-BarricadeSize.X / 2, 0);
                root.AddChild("Wall", place).AsBarrier(BarricadeSize).Add<_Sc_destroyWall>();
                var blocks = root.AddPiece("tutorial#barricade", SortingLayer.Background, place);
                // Progress is reported from the crumbling of the blocks, so the objective depends
                // on this callback being passed.
                Doors.Crumbling(blocks, () => _Sc_onBoardingObjectiveHud.instance.objectiveProgress());
                // Reaches beyond the wall on purpose: a grenade must meet the catcher, which halts
                // it and marks it as stuck, before the barrier can bounce it away.
                root.AddChild("Cracks", place)
                    .AsZone(LevelParts.Centred(BarricadeSize).Grown(2), Layers.Prop)
                    .Add<GrenadeCatcher>();
            }
        );

    /// <summary>The Korvan as it is found: dark and overgrown until it has energy, and gone once it is boarded.</summary>
    public static Template Wreck =>
        new(
            "Wreck",
            root =>
            {
                root.AddPiece("tutorial#nest", SortingLayer.Ground);
                // Obstacle, dark hull and lit rig all hang from the body, so the leaving clip
                // removes them together. The nest hangs from the root and stays behind.
                var body = root.AddChild("Body").Shadow(16);
                body.AddObstacle(4.5f);
                var dark = body.AddPiece("wreck").Entity;
                // Built switched off. The waking clip turns it on at the same moment as it turns
                // the dark hull off, so the two are not seen together.
                var lit = body.AddChild("Awake").Off();
                lit.AddRig("creatures/korvan-aegis", Motion.Heavy).View = RigView.Front;
                lit.AddChild("Core", new(0, 7))
                    .Charge(FxColor.Friendly, 20, 0.6f)
                    .Add(
                        new Light
                        {
                            Color = Palette.Cyan,
                            Intensity = 0.7f,
                            Radius = 24,
                            Pool = 0.2f,
                        }
                    );

                var waking = new Clip()
                    .Active(dark, (0, false))
                    .Active(lit, (0, true))
                    .Event(0, () => Sounds.MachineStart.PlayAt(root.Position));
                // Shrinks the body within 0.2 seconds and switches it off only then, since doing
                // so earlier would hide the shrinking.
                var leaving = new Clip()
                    .Eased(Ease.In)
                    .Scale(body, (0, 1), (0.2f, 0.01f))
                    .Active(body, (0, true), (0.2f, false));
                // Asleep has an empty clip because the wreck is built in that look already.
                // Stirring loops a tremble of 1.5 degrees each way on the dark hull alone.
                root.Animated(
                    Controllers
                        .FollowInt("state", "asleep", "stirring", "awake", "gone")
                        .With("asleep", new Clip())
                        .With(
                            "stirring",
                            new Clip(loop: true).Angle(dark, (0, 0), (0.06f, 1.5f), (0.18f, -1.5f), (0.24f, 0))
                        )
                        .With("awake", waking)
                        .With("gone", leaving)
                );
                root.Add<_Sc_carcasseDoliAnimState>();
            }
        );

    /// <summary>The Korvan at rest. It wakes and takes the pilot in when they step into the area south of it.</summary>
    public static Template WaitingKorvan(Vector2 area) =>
        new(
            "Waiting Korvan",
            root =>
            {
                root.AddChild("Standing place", new(0, 5));
                // Reuses the whole wreck, states included, so waking and leaving look the same
                // here as in the fight's room.
                root.AddAt(Wreck, Vector2.Zero);
                // The zone is centred one map cell south of the Korvan, not on it, so the pilot
                // sets it off before reaching the body.
                root.AsZone(Rect.Around(new(0, -RoomMap.CellSize), area))
                    .Add(new _Sc_ObtainGun { obtainKorvan = true });
            }
        );

    /// <summary>A chip whose stand holds the doors shut until it is bare.</summary>
    public static Template SpareChip(_Sc_DoorSystem doors) =>
        OnStand(Pickups.PlacedChip(Chips.Common[0]))
            .With(stand => stand.AsZone(radius: 3).Add(new _Sc_openDoorIfPickChip { _doorsystem = doors }));

    /// <summary>The pickup that the first fight's last enemy drops.</summary>
    public static void AsFirstAbility(this _Sc_tacticalAbilityObject pickup) =>
        (pickup._sc_onBoardingTarget, pickup.onBoardingDial) = (
            pickup.Entity.AddChild("Objective").Add<_Sc_onBoardingTarget>(),
            PilotLines.AbilityDropped
        );

    /// <summary>An energy pack that appears with its objective. Without an amount, it fills the gauge.</summary>
    public static Template Energy(float? amount) =>
        Pickups.EnergyPack.Placed<_Sc_energiePack>(pack =>
        {
            (pack.energieToGive, pack.giveFullEnergy, pack.isOnBoardingPickUp) = (amount ?? 0, amount is null, true);
            // Gives the lesson's pack a description of its own in place of the usual one.
            pack._sc_itemData.itemDescription = "item-energy-pack-lesson";
            pack.myParent.Add<_Sc_onBoardingTarget>();
        });

    /// <summary>A chip whose effect is plain to see. Equipping it ends the room's fight.</summary>
    public static Template Chip(_Sc_TriggerSalleEnemies room) =>
        OnStand(
            Pickups
                .PlacedChip(Chips.Named("multishot"))
                .Placed<_Sc_puceObject>(chip =>
                    (chip.isOnBoardingPuce, chip.onBoardingPuceDial, chip.roomToOpen) = (
                        true,
                        PilotLines.ChipTaken,
                        room
                    )
                )
        );

    /// <param name="key">Of its title; that of its tip has "Text" added.</param>
    /// <param name="action">The control whose glyph it shows.</param>
    public static Template Tablet(string key, ActionType? action) =>
        new(
            "Tablet",
            root =>
            {
                root.Shadow(7).AddPiece("tutorial#tablet");
                root.AddObstacle(2.2f);
                root.Add(Gleam());
                // With no action, actionId falls back to the enum's default, which is a value like
                // any other, so hasInputTip is what tells the two cases apart. The key "tabletMap"
                // gives the title "tabletMap" and the tip "tabletMapText". The radius of 8 must
                // stay larger than the obstacle's 2.2, or nobody could step into it.
                root.AsZone(radius: 8)
                    .Add(
                        new _Sc_tutorialBoxTrigger
                        {
                            titleText = key,
                            tipsText = $"{key}Text",
                            actionId = action ?? default,
                            hasInputTip = action != null,
                        }
                    );
            }
        );

    /// <summary>
    /// The pickup becomes a child of the stand. A change made to the result thus lands on the
    /// stand, as in SpareChip, whose trigger has to remain once the chip is taken.
    /// </summary>
    private static Template OnStand(Template pickup) =>
        new(
            "Stand",
            root =>
            {
                root.AddPiece("pedestal", SortingLayer.Background);
                root.Add(Gleam());
                root.AddAt(pickup, Vector2.Zero);
            }
        );

    /// <summary>
    /// Makes a new light at each call, because each stand and tablet needs a component of its own.
    /// </summary>
    private static Light Gleam() =>
        new()
        {
            Color = Palette.Gold,
            Intensity = 0.45f,
            Radius = 12,
            Pool = 0.15f,
        };
}
