/*
 * Holds the pilot's dialogues as shared data, each made from a key and a number of lines.
 * TutorialRooms hands them to the triggers that announce objectives, and TutorialProps to the
 * pickups that make the pilot speak when taken.
 */
namespace Korvan.Content;

/// <summary>What the pilot says in the tutorial.</summary>
public static class PilotLines
{
    public static readonly dialogueData Arrival = Of("Arrival", 2);
    public static readonly dialogueData Spikes = Of("Spikes", 1);
    public static readonly dialogueData Armoury = Of("Armoury", 1);
    public static readonly dialogueData GunTaken = Of("GunTaken", 1);
    public static readonly dialogueData FirstFight = Of("FirstFight", 2);
    public static readonly dialogueData AbilityDropped = Of("AbilityDropped", 1);
    public static readonly dialogueData Fight = Of("Fight", 1);
    /// <summary>
    /// Spoken on entering the wreck's room, whereas WreckReached waits for the smaller goal area
    /// around the wreck itself.
    /// </summary>
    public static readonly dialogueData WreckSeen = Of("WreckSeen", 1);
    public static readonly dialogueData WreckReached = Of("WreckReached", 2);
    public static readonly dialogueData Boarded = Of("Boarded", 2);
    public static readonly dialogueData ThrownOut = Of("ThrownOut", 2);
    public static readonly dialogueData Refill = Of("Refill", 1);
    public static readonly dialogueData ChipSeen = Of("ChipSeen", 1);
    public static readonly dialogueData ChipTaken = Of("ChipTaken", 2);
    public static readonly dialogueData LastFight = Of("LastFight", 1);
    public static readonly dialogueData LevelUp = Of("LevelUp", 1);
    public static readonly dialogueData SpareChip = Of("SpareChip", 1);
    public static readonly dialogueData Portal = Of("Portal", 3);

    /// <summary>
    /// The key gets the prefix "pilot", so Of("Arrival", 2) asks for two lines under
    /// "pilotArrival".
    /// </summary>
    private static dialogueData Of(string name, int lines) => dialogueData.Numbered($"pilot{name}", lines);
}
