namespace Korvan.Game;

/// <summary>One Korvan: its texts, pictures, ratings and upgrades. Its level and purchases live in the save slot.</summary>
public sealed class HeroDataAsset
{
    /// <summary>The hero of the run under way.</summary>
    public static HeroDataAsset InPlay => Sc_Cerveau.instance._sc_energieRobot.heroDataHolder;

    /// <summary>0 to 4: the hero's place in the save slot.</summary>
    public int HeroId { get; init; }
    public string HeroName { get; init; } = "";
    public string HeroDescription { get; init; } = "";
    public Sprite? PrimaryIcon { get; init; }
    public string PrimaryTitle { get; init; } = "";
    public string PrimaryDescription { get; init; } = "";
    public Sprite? SecondaryIcon { get; init; }
    public string SecondaryTitle { get; init; } = "";
    public string SecondaryDescription { get; init; } = "";
    public float Offense { get; init; }
    public float Range { get; init; }
    public float Mobility { get; init; }
    public float EaseOfUse { get; init; }
    public Sprite? HeroIcon { get; init; }
    public Sprite? HeroIconSelected { get; init; }

    /// <summary>The card that announces a second upgrade slot for the first attack.</summary>
    public _Sc_puceData? ComposUpSlot1 { get; init; }

    /// <summary>The same for the second attack.</summary>
    public _Sc_puceData? ComposUpSlot2 { get; init; }
    public Vector2 EnergyBarIconScale { get; init; }

    /// <summary>At most ten; an entry's place is its number in the save slot.</summary>
    public List<ComposUp> ComposUpTirTable { get; init; } = [];

    public ref int SavedLevel => ref _Sc_DataToSave.instance.levelKorvans[HeroId];

    /// <summary>The experience gathered within the present level.</summary>
    public ref float SavedExperience => ref _Sc_DataToSave.instance.korvanExperience[HeroId];

    /// <summary>One upgrade, and the level from which it can be bought.</summary>
    public sealed record ComposUp(
        _Sc_puceData ComposUpdata,
        int Levelrequied,
        string id = "1P01",
        string ComposUpName = "Principale1"
    );
}
