/*
 * Translates a state number of the current phase into a name, and the name into the driver's own
 * number. The driver is built on the union of both tables, in which the 27 first-phase names come
 * first and the five shared names aren't repeated. So state 5 of the second phase, "ATK01P2
 * startup", stands at index 27 of that union. States listed in GlowOf also start a timed glow
 * through _Sc_DharuMaterialManager.
 */
namespace Korvan.Game;

/// <summary>Vored's animation states. Each phase has its own body and its own numbering, and some states make him glow.</summary>
public sealed partial class _Sc_dharuAnimState() : BossDriver([.. FirstPhase.Union(SecondPhase)])
{
    /// <summary>The parameters of the first body, by state number.</summary>
    public static readonly IReadOnlyList<string> FirstPhase =
    [
        "idle",
        "phase 2",
        "spawn",
        "dashDroite",
        "dashGauche",
        "ATK01P1 startup",
        "ATK01P1 idle",
        "ATK01P1 recover",
        "ATK02P1 startup",
        "ATK02P1 idle",
        "ATK02P1 recover",
        "ATK03P1 startup",
        "ATK03P1 idle",
        "ATK03P1 recover",
        "ATK04P1 startup",
        "ATK04P1 active",
        "ATK04P1 loop",
        "ATK04P1 recover",
        "ATK05P1 startup",
        "ATK05P1 active",
        "ATK05P1 loop",
        "ATK05P1 recover",
        "ATK06P1 startup",
        "ATK06P1 idle",
        "ATK06P1 recover",
        "ATK04P1 idle",
        "static starte",
    ];

    /// <summary>The parameters of the second body, which has no animation for "spawn".</summary>
    public static readonly IReadOnlyList<string> SecondPhase =
    [
        "idle",
        "phase 2",
        "spawn",
        "dashDroite",
        "dashGauche",
        "ATK01P2 startup",
        "ATK01P2 active",
        "ATK01P2 recover",
        "ATK02P2 startup",
        "ATK02P2 active",
        "ATK02P2 recover",
        "ATK03P2 startup",
        "ATK03P2 active",
        "ATK03P2 recover",
        "ATK04P2 startup",
        "ATK04P2 active",
        "ATK04P2 recover",
        "ATK05P2 startup",
        "ATK05P2 active",
        "ATK05P2 recover",
        "death",
    ];

    /// <summary>
    /// Picks the table that setState reads, so it must be changed before a state of the new phase
    /// is set, as changePhase does.
    /// </summary>
    public int currentPhase = 1;

    /// <summary>Takes a state by its number in the current phase.</summary>
    public override void setState(int state)
    {
        // A phase other than 1 or 2 gets an empty table, so the check below drops any state.
        var table = currentPhase switch
        {
            1 => FirstPhase,
            2 => SecondPhase,
            _ => [],
        };
        if (state < 0 || state >= table.Count)
            return;
        string name = table[state];
        // The early return also skips the glow, so "spawn" glows in the first phase alone.
        if (currentPhase == 2 && name == "spawn")
        {
            setAllFalse();
            setanimator();
            return;
        }
        base.setState(NumberOf(name));
        // The pattern doesn't match null, so a state without a glow starts nothing.
        if (GlowOf(name) is var (startupTime, brightTime))
            Run(brightnessCorou(startupTime, brightTime, isPhase2: currentPhase == 2));
    }

    /// <summary>
    /// Seconds before the glow rises, then seconds until it is told to darken. "phase 2" rises at
    /// once and darkens after 5 seconds in the first phase, or 2.5 in the second.
    /// </summary>
    private (float StartupTime, float BrightTime)? GlowOf(string state) =>
        state switch
        {
            "phase 2" => (0, currentPhase == 1 ? 5 : 2.5f),
            "spawn" => (1, 1.4f),
            "ATK05P2 startup" => (0, 3.5f),
            "death" => (0.2f, 6),
            _ => null,
        };

    /// <summary>
    /// The body is fixed by isPhase2 at the start, so a phase change during a wait still darkens
    /// the body that was brightened.
    /// </summary>
    private IEnumerator<Wait> brightnessCorou(float startupTime, float brightTime, bool isPhase2)
    {
        var glow = Require<_Sc_DharuMaterialManager>();
        yield return Wait.Seconds(startupTime);
        glow.SetIntensity(isPhase2, high: true);
        yield return Wait.Seconds(brightTime);
        glow.SetIntensity(isPhase2, high: false);
    }
}
