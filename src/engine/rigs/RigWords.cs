/*
 * Turns the words in part ids and clip names into roles, moves and views. Both tables hold
 * lowercase whole words, so "leg" is known and "leg2" is not. A part id is cut only at hyphens and
 * looked up as it stands, while a clip name first goes through the word pattern, which drops
 * digits and separators and lowers the case. Where several words are known, the last one decides a
 * role, but the order of the table decides a move.
 */
using System.Text.RegularExpressions;

namespace Korvan.Engine;

/// <summary>Reads a part's role from its id, and a clip's move and view from its name.</summary>
internal static partial class RigWords
{
    private static readonly Dictionary<string, PartRole> Roles = Table(
        (PartRole.Body, "body hips belly shell robe mantle hull pot"),
        (PartRole.Chest, "chest torso"),
        (PartRole.Head, "head mask skull face helm"),
        (PartRole.Jaw, "jaw mouth beak"),
        (PartRole.Eye, "eye eyes core gem lens rune"),
        (PartRole.Leg, "leg legs foot"),
        (PartRole.Arm, "arm claw pincer"),
        (PartRole.Hand, "hand fist"),
        (PartRole.Weapon, "weapon gun cannon barrel chimney nozzle"),
        (PartRole.Blade, "blade sword hammer axe staff spear club scythe"),
        (PartRole.Cloth, "tail scarf cape cloth tabard banner skirt tassel chain tentacle vine ribbon"),
        (PartRole.Crest, "crest antenna ear fin plume leaf fuse exhaust handle pauldron crown"),
        (PartRole.Wing, "wing"),
        (PartRole.Spinner, "halo gear cog rotor ring fan orrery"),
        (PartRole.Wheel, "wheel"),
        (PartRole.Float, "orb satellite shard moon float crystal"),
        (PartRole.Flame, "flame fire jet thruster"),
        (PartRole.Lid, "lid hatch"),
        (PartRole.Door, "door gate shutter"),
        (PartRole.Still, "base stand plinth pedestal shadow")
    );

    /// <summary>In order of precedence, so that "idle open" is opened and "pre attack" a wind-up.</summary>
    private static readonly (Move Move, string[] Words)[] MoveWords =
    [
        (Move.Death, ["death", "die", "dead", "destroy", "destroyed", "break", "explode"]),
        (Move.WindUp, ["windup", "wind", "pre", "prepare", "anticipation", "aim", "load", "reload"]),
        (Move.Recover, ["recover", "recovery"]),
        (Move.Stun, ["stun", "stunned", "dizzy"]),
        (Move.Hit, ["hit", "hurt"]),
        (Move.Spawn, ["spawn", "appear", "intro"]),
        (Move.Vanish, ["vanish", "despawn", "disappear", "teleport"]),
        (Move.Dash, ["dash", "charge", "rush", "roll"]),
        (Move.Slam, ["slam", "stomp", "smash"]),
        (Move.Jump, ["jump", "leap"]),
        (Move.Shoot, ["shoot", "shot", "fire"]),
        (Move.Cast, ["cast", "summon", "laser", "beam", "roar", "channel"]),
        (Move.Attack, ["attack", "attk", "strike", "slash", "punch", "throw"]),
        (Move.Walk, ["walk", "run", "move"]),
        (Move.Hover, ["hover", "fly", "float"]),
        (Move.Opened, ["opened"]),
        (Move.Open, ["open", "opening"]),
        (Move.Close, ["close", "closing"]),
        (Move.Collapse, ["collapse", "fall"]),
        (Move.Sleep, ["sleep", "off"]),
        (Move.Talk, ["talk", "speak"]),
        (Move.Shake, ["shake"]),
        (Move.Agony, ["agony"]),
        (Move.Spin, ["spin"]),
        (Move.Hidden, ["hidden"]),
        (Move.Idle, ["idle", "animation"]),
        (Move.Bounce, ["bounce", "active", "activate", "use", "start", "switch"]),
        (Move.Still, ["still", "closed"]),
    ];

    /// <summary>
    /// The last known word wins, since the noun tends to close an id: "arm-gun" is a Weapon, and
    /// "gun-left" is one too because "left" is skipped. An id with no known word falls back to the
    /// enum's default value.
    /// </summary>
    public static PartRole RoleOf(string id) =>
        id.Split('-').Select(word => Roles.GetValueOrDefault(word)).LastOrDefault(role => role != PartRole.Rigid);

    public static Move? MoveOf(string clipName)
    {
        var words = WordsOf(clipName);
        // Must come before the table, where Open stands ahead of Idle and would claim "idle open".
        if (words.Contains("idle") && words.Contains("open"))
            return Move.Opened;
        // The first row with any matching word wins, wherever that word stands in the name:
        // "startDash" has "start" from Bounce, but Dash comes earlier.
        foreach (var (move, known) in MoveWords)
        {
            if (known.Any(words.Contains))
                return move;
        }
        return null;
    }

    /// <summary>
    /// Null when the name holds no view word; if it holds several, front beats back and back beats
    /// side.
    /// </summary>
    public static RigView? ViewOf(string clipName)
    {
        var words = WordsOf(clipName);
        return words.Contains("front") ? RigView.Front
            : words.Contains("back") ? RigView.Back
            : words.Contains("side") ? RigView.Side
            : null;
    }

    private static string[] WordsOf(string name) =>
        [.. Word().Matches(name).Select(match => match.Value.ToLowerInvariant())];

    /// <summary>
    /// Each word may stand in one row only, because ToDictionary throws on a repeated key and the
    /// class would then fail to initialise.
    /// </summary>
    private static Dictionary<string, PartRole> Table(params (PartRole Role, string Words)[] rows) =>
        rows.SelectMany(row => row.Words.Split(' ').Select(word => (word, row.Role))).ToDictionary();

    /// <summary>
    /// Splits at capitals but keeps a run of them whole: "startDash" gives "start" and "Dash",
    /// "HITBack" gives "HIT" and "Back". The lookahead leaves the last capital to the word it
    /// begins.
    /// </summary>
    [GeneratedRegex("[A-Z]?[a-z]+|[A-Z]+(?![a-z])")]
    private static partial Regex Word();
}
