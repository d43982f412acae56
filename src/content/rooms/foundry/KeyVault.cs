/*
 * Furnishes a vault gate, a chest behind the vault theme and the terminal that takes the keys. The
 * terminal component holds the gate's animator, the barrier's collider and the delays, which are
 * cut from the same constants that set the clip lengths. The number of keyholes drives the lamps,
 * the terminal's clips and the chest's loot alike.
 */
namespace Korvan.Content;

/// <summary>The room whose vault opens for three keys.</summary>
public static class KeyVault
{
    private const float Width = 10;
    /// <summary>
    /// Spent as two halves of 0.45 s, one for the shake and one before opening. The clip has the
    /// same split: the padlock rattles up to 0.5 and drops away after it.
    /// </summary>
    private const float UnlockSeconds = 0.9f;
    private const float OpeningSeconds = _Sc_Interact_S203.OpeningSeconds;
    private const int Keyholes = _Sc_S203TerminalAnimState.Keyholes;

    /// <summary>
    /// A variant of the treasure chest whose loot number equals the number of keyholes.
    /// </summary>
    private static readonly Template Prize = Chests.Treasure.With(
        "Vault chest",
        root => Chests.LogicOf(root).lootNumber = Keyholes
    );

    private static readonly RigData TerminalLook = Terminal();

    private static readonly RigData GateLook = SetPieces
        .Look("vault-gate")
        .Clip("idleClose", Move.Still)
        .Clip(
            RigClip
                .Keyed("unlock", UnlockSeconds)
                .Turn("padlock", (0, 0), (0.1f, 12), (0.2f, -12), (0.3f, 12), (0.4f, -12), (0.5f, 0), (1, 50))
                .Shift("padlock", (0.5f, 0, 0), (0.6f, 0, 0.8f), (1, 0.8f, -3.5f))
                .Fade("padlock", (0.8f, 1), (1, 0))
        )
        .Clip(Parted("open", from: 1))
        .Clip(Parted("idleOpen", from: 0));

    public static void Furnish(Room room)
    {
        // The gate sits 2 below the marker and its barrier 1 above the gate, so the barrier's
        // origin ends up 1 below the marker.
        var gate = room.Entity.AddChild("Vault gate", room.Plan[Marker.Gate][0] - new Vector2(0, 2));
        gate.AddRig(GateLook);
        var barrier = gate.AddChild("Barrier", new(0, 1)).AsBarrier(new(Doorway.Width, 2));
        room.Add(Prize, room.Plan[Marker.Anchor][0]);

        var root = room.AddSetPiece("Key terminal");
        // The four state names must match clips in GateLook, as the animator is built from that
        // rig and those names.
        var terminal = root.AddTerminal(
            new _Sc_Interact_S203
            {
                myAnimator = gate.Animated(
                    Bridges.FollowBools<_Sc_animatorToSkeletonPorte>(
                        GateLook,
                        "idleClose",
                        "unlock",
                        "open",
                        "idleOpen"
                    )
                ),
                unlockShakeDelay = UnlockSeconds / 2,
                openDelay = UnlockSeconds / 2,
                openCollDelay = OpeningSeconds * 0.6f,
                finalStompDelay = OpeningSeconds * 0.4f,
                coll = barrier.Require<BoxCollider>(),
                _terminalAnim = root.AddFigure(TerminalLook, Width, Palette.Key)
                    .DrivenBy(new _Sc_S203TerminalAnimState()),
                keyFeedbackPrefab = FloatingTexts.Key,
                keyFeeadBackSpawnPoint = root.AddChild("Key text", new(0, 12)),
                openSound = Sounds.GateOpen,
                keySound = Sounds.Unlock,
            },
            Width
        );
        root.AddSign(new(0, -9), "signKeyVault", ["key", "key", "key"], ["rooms/gift"], () => terminal.canInteract);
    }

    /// <summary>
    /// The bars shrink in width from the given value to 0. From 1 they slide apart; from 0 they
    /// stay parted, which serves as the open resting pose of the same length.
    /// </summary>
    private static RigClip Parted(string name, float from) =>
        RigClip
            .Keyed(name, OpeningSeconds)
            .Without("padlock")
            .Scale("bars-left", (0, from, 1), (1, 0, 1))
            .Scale("bars-right", (0, from, 1), (1, 0, 1));

    private static RigData Terminal()
    {
        var look = SetPieces.Look("key-terminal").Clip(Lamps.Resting("idle 01", 0, Keyholes, "key"));
        // Resting names run one ahead of the key count, because "idle 01" means no keys: the
        // second key plays "active 02" and then rests in "idle 03". Each call adds to the same
        // look, so the result of the chain can be dropped. The new key stays edge-on at 90 degrees
        // until 0.4 and is turned flat by 0.8.
        for (int keys = 1; keys <= Keyholes; keys++)
            look.Clip(Lamps.Resting($"idle 0{keys + 1}", keys, Keyholes, "key"))
                .Clip(
                    Lamps
                        .Lighting($"active 0{keys}", keys, Keyholes, _Sc_S203TerminalAnimState.StepSeconds, "key")
                        .Turn($"key-{keys}", (0, 90), (0.4f, 90), (0.8f, 0))
                );
        return look;
    }
}
