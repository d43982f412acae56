namespace Korvan.Game;

/// <summary>The pictures that rooms show on the map.</summary>
public sealed class _Sc_pictoMapHolder : Singleton<_Sc_pictoMapHolder>
{
    /// <summary>One entry for each <see cref="MapIcon"/>.</summary>
    public List<icons> iconTable = [];

    public Sprite emptyIcon => this[MapIcon.Empty].Icon;
    public Sprite chestIcon => this[MapIcon.Chest].Icon;
    public Sprite healthIcon => this[MapIcon.Health].Icon;
    public Sprite CapaTactIcon => this[MapIcon.PowerUp].Icon;
    public Sprite ComposUpIcon => this[MapIcon.PowerUp].Icon;
    public Sprite weaponIcon => this[MapIcon.PowerUp].Icon;
    public Sprite EnergieIcon => this[MapIcon.Energy].Icon;
    public Sprite MarchandIcon => this[MapIcon.Shop].Icon;
    public Sprite BossIcon => this[MapIcon.Boss].Icon;
    public Sprite StartIcon => this[MapIcon.Start].Icon;
    public Sprite salleSpeIcon => this[MapIcon.Special].Icon;

    public icons this[MapIcon icon] => iconTable[(int)icon];

    /// <summary>A picture and the scale that it is drawn at.</summary>
    public sealed record icons(string name, Sprite Icon, Vector2 scale);
}
