/*
 * Maps a family name to the text keys that can appear in the same labels, so that ScreenTextPass
 * can try the whole family in a label that shows one member. The keys come from the data assets,
 * from static fields read by reflection, and from the text tables by prefix. That pass also prints
 * the family names, when no screen shows a family.
 */
using System.Reflection;

namespace Korvan.Tools;

/// <summary>The text keys of the data assets, in sets that take turns in the same labels.</summary>
public static class TextFamilies
{
    /// <summary>
    /// Endings put behind an objective's key, so that one objective gives four keys.
    /// </summary>
    private static readonly string[] Devices = ["PC", "XBOX", "PS", "TOUCH"];

    /// <summary>
    /// Keys are gathered without a check that they exist; Misfits passes over those that Texts does
    /// not have. ScreenTextPass calls this once, with its first host open, and keeps the result for
    /// all screens.
    /// </summary>
    public static IReadOnlyDictionary<string, string[]> All()
    {
        var heroes = Heroes.All;
        // Both slots must be filled for every hero: the name and text of each upgrade are read
        // below, where a null would throw.
        var upgrades = heroes
            .SelectMany(hero =>
                hero.ComposUpTirTable.Select(entry => entry.ComposUpdata)
                    .Concat([hero.ComposUpSlot1!, hero.ComposUpSlot2!])
            )
            .ToList();
        // A tablet's title key also begins its text key, as in tabletA and tabletAText. Only
        // titles are kept here, and the text keys are made from them below.
        var tablets = StartingWith("tablet").Where(key => !key.EndsWith("Text", StringComparison.Ordinal)).ToList();
        // Holds names and texts together until the ending parts them below: item-a is a name,
        // item-a-text a text.
        var items = StartingWith("item-").ToList();
        return new Dictionary<string, string[]>
        {
            ["weapon names"] = [.. Weapons.All.Select(weapon => weapon.weaponName), "weaponEmptyName"],
            ["weapon texts"] = [.. Weapons.All.Select(weapon => weapon.weaponDescription), "weapon-cadet-text"],
            ["chip names"] = [.. Chips.All.Select(chip => chip.puceName), "puceMenuEmpty"],
            ["chip texts"] = [.. Chips.All.Select(chip => chip.description)],
            ["ability names"] = [.. AbilityBook.All.Select(ability => ability.abilityName)],
            ["ability texts"] = [.. AbilityBook.All.Select(ability => ability.abilityDescription)],
            ["passive names"] = [.. Passives.All.Select(passive => passive.passiveName), "passiveNone"],
            ["passive texts"] = [.. Passives.All.Select(passive => passive.passiveDescription), "passiveNoneText"],
            ["hero names"] = [.. heroes.Select(hero => hero.HeroName)],
            ["hero texts"] = [.. heroes.Select(hero => hero.HeroDescription)],
            ["attack names"] = [.. heroes.SelectMany(hero => new[] { hero.PrimaryTitle, hero.SecondaryTitle })],
            ["attack texts"] =
            [
                .. heroes.SelectMany(hero => new[] { hero.PrimaryDescription, hero.SecondaryDescription }),
            ],
            ["upgrade names"] = [.. upgrades.Select(upgrade => upgrade.composUpName), "compoNullName"],
            ["upgrade texts"] = [.. upgrades.Select(upgrade => upgrade.composUpDescription), "compoNullDes"],
            ["objective titles"] = [.. Objectives.All.Select(objective => objective.ObjectiveTextTitle)],
            ["objective texts"] =
            [
                .. Objectives.All.SelectMany(objective => Devices.Select(device => objective.ObjectiveText + device)),
                .. StartingWith("OBObjective"),
            ],
            ["story"] = [.. LinesIn(typeof(Speeches))],
            ["dialogue"] =
            [
                .. LinesIn(typeof(PilotLines)),
                .. StartingWith("keeperLine", "keeperWelcome", "copyistOffer", "copyistDone", "recapFirstChip"),
            ],
            ["messages"] = [.. StaticValues<string>(typeof(SystemMessage))],
            ["tips"] = [.. StartingWith("tip")],
            ["prompts"] = [.. StartingWith("interaction")],
            ["kinds of weapon"] = [.. StartingWith("PopUpPisto", "PopUpRifle", "PopUpShotGun", "PopUpSniper")],
            ["kinds of chip"] = [.. StartingWith("PopUpChip")],
            ["kinds of ability"] = [.. StartingWith("PopUpTactical")],
            ["kinds of item"] = [.. StartingWith("PopUpItem")],
            ["item names"] = [.. items.Where(key => !key.EndsWith("-text", StringComparison.Ordinal))],
            ["item texts"] = [.. items.Where(key => key.EndsWith("-text", StringComparison.Ordinal))],
            ["copy questions"] = ["saveMenuCopyQuestion", "saveMenuFillQuestion"],
            ["option values"] =
            [
                .. StartingWith("optionsFps", "optionsSS", "optionsGraphicsFull", "optionsGraphicsLight"),
                .. StartingWith("optionsShown", "optionsHidden"),
            ],
            ["boss names"] = [.. Enum.GetNames<BossId>().Select(boss => $"hudBoss{boss}")],
            ["tablet titles"] = [.. tablets],
            ["tablet texts"] = [.. tablets.Select(key => $"{key}Text")],
            ["signs"] = [.. StartingWith("sign")],
            ["temple names"] = [.. BiomeKit.All.Select((_, biome) => $"nameBiome{biome + 1}")],
            ["temple mottoes"] = [.. BiomeKit.All.Select((_, biome) => $"subtitleBiome{biome + 1}")],
        };
    }

    private static IEnumerable<string> LinesIn(Type holder) =>
        StaticValues<dialogueData>(holder).SelectMany(dialogue => dialogue.conversationBlock);

    /// <summary>
    /// OfType drops nulls and values of other types, so a holder may mix types. Only public static
    /// fields are seen, not properties.
    /// </summary>
    private static IEnumerable<T> StaticValues<T>(Type holder) =>
        holder.GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => field.GetValue(null)).OfType<T>();

    /// <summary>
    /// The key is what stands before the first '@' of a table line. Matching is case-sensitive, and
    /// a new key with a listed prefix joins its family by itself.
    /// </summary>
    private static IEnumerable<string> StartingWith(params string[] prefixes) =>
        textDatas
            .All.SelectMany(table => table.datas)
            .Select(line => line.Split('@')[0])
            .Where(key => prefixes.Any(prefix => key.StartsWith(prefix, StringComparison.Ordinal)));
}
