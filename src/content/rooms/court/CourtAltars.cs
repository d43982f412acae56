namespace Korvan.Content;

/// <summary>The Sunken Court's set pieces that give without a fight: three altars and the coin idol.</summary>
public sealed class CourtAltars : IRoomTable
{
    /// <summary>Before an altar, and far enough for the press that takes the item not to use the altar too.</summary>
    private static readonly Vector2 GiftPlace = new(0, -13);

    public void Register(RoomCatalog rooms)
    {
        rooms.Furnish("court/special-s103", HandAltar);
        rooms.Furnish("court/special-s105", SurvivalShrine);
        rooms.Furnish("court/special-s107", EnergyAltar);
        rooms.Furnish("court/special-s109", CoinIdol);
    }

    private static void HandAltar(Room room)
    {
        const float Width = 9;
        var close = RigClip
            .Keyed("close", 2.2f)
            .Scale("heart-float", (0, 1), (0.3f, 1.25f), (0.45f, 0.7f), (0.48f, 0), (0.85f, 0), (1, 1))
            .Scale("fingers", (0, 1, 1), (0.3f, 1.06f, 1.08f), (0.46f, 0.92f, 0.4f), (0.75f, 0.92f, 0.4f), (1, 1, 1))
            .Turn("thumb", (0, 0), (0.3f, 10), (0.46f, -62), (0.75f, -62), (1, 0));
        var states = Controllers.Pulses("idle", "close");
        states.State("close").OnEnter(hand => Sounds.AltarSacrifice.PlayAt(hand.Position));

        var root = room.AddSetPiece("Hand altar");
        var altar = root.AddTerminal(new _Sc_interact_S103(), Width);
        // The Korvan pays no heart, so the gifts are common ones. A drawn weapon would always be epic.
        altar._sc_spawnObjectS103 = root.AddItemSpawner(GiftPlace, Offer.Chip.Times(2), Offer.Ability);
        altar._sc_spawnObjectS103.setRarity = Rarity.Common;
        altar._sc_spawnObjectS103._sc_interactS103 = altar;
        altar.handFxSpawnPoint = root.AddChild("Palm", new(0, 8));
        altar._sc_ldoHandAnim = root.AddFigure(SetPieces.Look("hand").Clip(close), Width, Palette.Heart, states)
            .Add<_Sc_ldoHandAnim_S103>();
        root.AddPedestal(GiftPlace);
        root.AddSign(new(0, 18), "signHandAltar", ["heart"], ["rooms/gift"]);
    }

    private static void SurvivalShrine(Room room)
    {
        const float Width = 10;
        var blessing = RigClip
            .Keyed("activation", 3.3f)
            .Shift("emblem-float", (0, 0, 0), (0.3f, 0, 2), (0.8f, 0, 2), (1, 0, -5))
            .Scale("emblem-float", (0, 1), (0.8f, 1.45f), (1, 0))
            .Turn("left-bough", (0, 0), (0.3f, 16), (0.85f, 20), (1, 0))
            .Turn("right-bough", (0, 0), (0.3f, -16), (0.85f, -20), (1, 0));
        var look = SetPieces.Look("shrine").Clip(blessing).Clip(SetPieces.Resting("spent", "emblem-float", "water"));
        var states = new AnimatorController();
        states.State("idle").Plays("idle").To("activation", When.True("activation"));
        states.State("activation").Plays("activation").Then("spent");
        states.State("spent").Plays("spent");

        var root = room.AddSetPiece("Survival shrine");
        var shrine = root.AddTerminal(
            new _Sc_interact_S105
            {
                startSound1 = Sounds.MachineStart,
                startSound2 = Sounds.Gong,
                chargeSound = Sounds.UpgradeCharge,
                endSound = Sounds.AltarBlessing,
            },
            Width
        );
        shrine._sc_s105LdoAnim = root.AddFigure(look, Width, Palette.Survival, states).Add<_Sc_S105_ldoAnim>();
        root.AddSign(new(0, -11), "signSurvivalShrine", [], ["plus", "passive-survival"], () => shrine.canInteract);
    }

    private static void EnergyAltar(Room room)
    {
        const float Width = 11;
        string[] stages = _Sc_ldoAnim_S107.Stages;

        var look = SetPieces.Look("energy-altar").Clip(SetPieces.Resting("idle").Lit(0, stages.Length, "cell"));
        foreach (var (index, stage) in stages.Index())
            look.Clip(new RigClip(stage, Move.Bounce, 0.4f).Lit(index + 1, stages.Length, "cell"));

        var root = room.AddSetPiece("Energy altar");
        var altar = root.AddTerminal(
            new _Sc_interact_S107
            {
                interactSound = Sounds.Recharge,
                chargeSound = Sounds.UpgradeCharge,
                endSound = Sounds.AltarBlessing,
            },
            Width
        );
        altar._sc_objSpawner = root.AddItemSpawner(GiftPlace, Offer.Gear);
        altar._sc_ldoAnimS107 = root.AddFigure(
                look,
                Width,
                Palette.Energy,
                Controllers.FollowBools(["idle", .. stages])
            )
            .Add<_Sc_ldoAnim_S107>();
        altar.errorAnim = AddRefusal(root.AddChild("Refusal", new(0, 8)).Off());
        root.AddPedestal(GiftPlace);
        root.AddSign(new(0, 17.5f), "signEnergyAltar", ["energy-pack"], ["rooms/gift"], () => !altar.IsFull);
    }

    private static Entity AddRefusal(Entity refusal)
    {
        refusal.Add(
            new SpriteRenderer { Sprite = Art.Sprite("icons/rooms/no-energy"), SortingLayer = SortingLayer.UI }
        );
        var shake = new Clip()
            .Scale(refusal, (0, 0), (0.12f, 1.4f), (0.2f, 1.2f))
            .Angle(refusal, (0.1f, 0), (0.2f, 12), (0.35f, -12), (0.5f, 0))
            .Event(0, () => Sounds.Denied.PlayFlat());
        refusal.Animated(Controllers.Playing(shake));
        return refusal;
    }

    private static void CoinIdol(Room room)
    {
        const float Width = 8;
        var root = room.AddSetPiece("Coin idol");
        var figure = root.AddFigure(SetPieces.Look("coin-idol"), Width, Palette.Crebuk);

        // Larger than the solid foot, which would stop the shots first.
        root.AddChild("Target")
            .AsZone(Rect.Around(new(0, 4), new(Width + 4, 13)), Layers.Prop, Tags.LdoSpe)
            .Add(new _Sc_ldo_S109 { cooldown = 0.3f, spriteTransform = figure.Require<Rig>().Entity });
        root.AddChild("Glints", new(0, 5)).Glint(FxColor.Gold, 10, EffectRecipes.Forever);
        root.AddSign(new(0, 16), "signCoinIdol", ["rooms/shoot"], ["crebuk", "nanite"]);
    }
}
