namespace Korvan.Content;

/// <summary>The legend of the room maps: what a character puts on its cell. Spawners are the digits of their waves.</summary>
public enum Marker
{
    // Furniture, which the room builder makes
    Column = 'I',
    Statue = 'H',
    Landmark = 'L',
    Brazier = 'F',

    /// <summary>The middle of one of the pictures that the map's "floor:" line names.</summary>
    Inlay = '*',

    Wave0 = '0',
    Wave1 = '1',
    Wave2 = '2',
    Wave3 = '3',
    Wave4 = '4',
    Boss = 'B',

    /// <summary>A place that enemies and bosses walk or hop between.</summary>
    PatrolPoint = 'x',

    LoopingSpikes = '^',
    FixedSpikes = '!',
    SweepingTurret = 'T',
    TurretNorth = 'A',
    TurretEast = '>',
    TurretSouth = 'V',
    TurretWest = '<',

    /// <summary>A stop of the room's first spiked patrol.</summary>
    FirstTrack = 'p',
    SecondTrack = 'q',
    AbsorbingCrystal = 'K',
    SilencingZone = 'Z',
    Barrel = 'b',
    Breakable = 'o',
    Chest = 'C',
    ShopSlot = '$',
    Walkway = 'W',

    /// <summary>Where the player arrives or comes back to life.</summary>
    Arrival = 'S',

    /// <summary>The way on: a portal.</summary>
    Portal = 'P',
    Lift = 'E',
    Gate = 'G',
    Speaker = 'N',
    Target = 't',

    /// <summary>The set piece of a special room, or the item of a tutorial room.</summary>
    SetPiece = '@',

    /// <summary>A further place that the room's own rules give a meaning: pedestals, prizes, pillars.</summary>
    Anchor = 'a',
}
