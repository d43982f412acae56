namespace Korvan.Tools;

/// <summary>What the bot is asked to play.</summary>
public sealed record PlayOptions
{
    public int Seed { get; init; } = 1;
    public int Hero { get; init; } = Sc_BotsDictionnary.FirstHeroId;

    /// <summary>Play the tutorial first; otherwise the slot has it done.</summary>
    public bool Tutorial { get; init; }

    /// <summary>Leaving this many biomes counts as a win; without it, only the end of the game does.</summary>
    public int? Biomes { get; init; }

    /// <summary>How many runs to play in a row, leaving the end screen by each of its ways in turn.</summary>
    public int Runs { get; init; } = 1;

    /// <summary>Hearts are refilled, and nothing else is changed.</summary>
    public bool Immortal { get; init; }

    /// <summary>Random presses are mixed in, menus included.</summary>
    public bool Monkey { get; init; }

    /// <summary>It fights on foot, without its secondary attack or its ability, so that a gun can be measured.</summary>
    public bool GunOnly { get; init; }

    /// <summary>What it plays on. The keyboard goes with the mouse.</summary>
    public InputDevice Device { get; init; } = InputDevice.Keyboard;

    public string? DataFolder { get; init; }

    /// <summary>Is given the host before the first scene, to measure the game as it is played.</summary>
    public Action<Host>? Watch { get; init; }

    /// <summary>Hears a line for each room, purchase and the like.</summary>
    public Action<string>? Diary { get; init; }
}
