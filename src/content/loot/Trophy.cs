namespace Korvan.Content;

/// <summary>Holds up what the hero has just gained in a quiet room, large over the head, with a halo and rays in its rarity's colour.</summary>
public sealed class Trophy : Renderer
{
    private const float Seconds = 1.6f;
    private const float RiseSeconds = 0.25f;
    private const float Size = 5;

    // Over the head of each body
    private const float PilotHeight = 9;
    private const float KorvanHeight = 12.5f;

    private readonly Sprite rays = Art.Sprite("fx/rays");
    private Sprite? prize;
    private Color color;
    private float age = Seconds;

    private _Sc_weaponData? knownWeapon;
    private _Sc_tacticalAbility? knownAbility;
    private int knownChips;

    public Trophy() => (SortingLayer, SortingOrder) = (SortingLayer.Foreground, 2);

    public override Rect Bounds => IsShown ? Rect.Around(Place, new Vector2(16)) : default;

    /// <summary>
    /// A card that is open has its place over the head too, and says more. What the hero arrives with is nothing new.
    /// </summary>
    private bool IsShown =>
        age < Seconds
        && !Combat.IsOn
        && !_Sc_roundManager.instance.spawning
        && _Sc_popUpLists.instance.selected == null;

    private static Vector2 Place
    {
        get
        {
            var hub = Sc_Cerveau.instance;
            return hub.Position + new Vector2(0, hub._sc_switch.IsKorvan ? KorvanHeight : PilotHeight);
        }
    }

    public override void Draw(DrawList list)
    {
        float rise = Ease.Out.At(Maths.Clamp01(age / RiseSeconds));
        float alpha = Maths.Clamp01((Seconds - age) / 0.3f);
        var pose =
            Matrix3x2.CreateScale(0.4f + 0.6f * rise)
            * Matrix3x2.CreateTranslation(Place + new Vector2(0, 1.5f * (rise - 1) + 0.25f * MathF.Sin(4 * age)));
        list.Sprite(
            Art.Halo,
            Rect.Around(Vector2.Zero, new Vector2(13)),
            DrawList.Whole,
            pose,
            Paint.Additive(color.WithAlpha(0.7f * alpha))
        );
        list.Sprite(
            rays,
            Matrix3x2.CreateRotation(0.6f * age) * Matrix3x2.CreateScale(0.95f) * pose,
            Paint.Additive(color.WithAlpha(alpha))
        );
        list.Sprite(
            prize!,
            Rect.Around(Vector2.Zero, new Vector2(Size)),
            DrawList.Whole,
            pose,
            new Paint(Color.White.WithAlpha(alpha))
        );
    }

    protected override void OnFrame()
    {
        age += Time.Delta;
        if (!Sc_Cerveau.Exists || !Sc_ChipSlots.Exists)
            return;
        var hub = Sc_Cerveau.instance;
        var weapon = hub.sc_player_fire.myWeaponData;
        if (
            weapon != null
            && weapon != knownWeapon
            && knownWeapon != null
            && weapon.weaponName != knownWeapon.weaponName
        )
            HoldUp(weapon.weaponPicto, weapon.weaponRarity);
        knownWeapon = weapon;

        var ability = hub._sc_tacticalAbilityLauncher._sc_tacticalAbility;
        if (ability != null && ability != knownAbility)
            HoldUp(ability.abilitySprite, ability.rarityFromObject);
        knownAbility = ability;

        var chips = Sc_ChipSlots.instance.puceInventoryList;
        if (chips.Count > knownChips)
            HoldUp(chips[^1].picto, chips[^1].rarityFromObject);
        knownChips = chips.Count;
    }

    private void HoldUp(Sprite? picture, int rarity)
    {
        if (picture == null)
            return;
        (prize, color, age) = (picture, PickupParts.ColorOf(rarity), 0);
    }
}
