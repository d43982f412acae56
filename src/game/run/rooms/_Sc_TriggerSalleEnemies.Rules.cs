namespace Korvan.Game;

public sealed partial class _Sc_TriggerSalleEnemies
{
    private FightRules? rules;

    /// <summary>Chosen at the first look, by when the room has its mark.</summary>
    private FightRules Rules => rules ??= FightRules.Of(this);

    /// <summary>What sets the fight of one kind of room apart. To change a special room's fight, change its row of the table.</summary>
    private sealed class FightRules
    {
        public static readonly FightRules Ordinary = new();

        private static readonly (Func<_Sc_TriggerSalleEnemies, bool> IsMarked, FightRules Rules)[] Special =
        [
            (
                room => room.isS102,
                new()
                {
                    StartsOnDemand = true,
                    Ended = room =>
                    {
                        if (room.S102chest != null)
                            room.S102chest.S102EndCombat();
                    },
                }
            ),
            (
                room => room.isS104,
                new()
                {
                    StartsOnDemand = true,
                    Begun = room =>
                    {
                        room._sc_S104Spawner?.startRoomFeedback();
                        ThePlayer.Hub.startCheckPerfect();
                    },
                    Ended = room => room._sc_S104Spawner?.checkEndFight(ThePlayer.Hub.endCheckPerfect()),
                }
            ),
            (room => room.isS106, new() { IsTrapRun = true, IsFramed = false }),
            (room => room.isS108, new() { StartsOnDemand = true }),
            (room => room.isS110, new() { IsFramed = false }),
            (
                room => room.isS201,
                new()
                {
                    StartsOnDemand = true,
                    WavesKeepComing = true,
                    Beaten = room => room._ldo201!.cancelTimer(),
                }
            ),
            (
                room => room.isS202,
                new()
                {
                    StartsOnDemand = true,
                    IsFramed = false,
                    Ended = room =>
                    {
                        if (room.interactS202 is { hasBeenHit: false } altar)
                            altar.desacCollBloquant();
                    },
                }
            ),
            (room => room.isS208, new() { StartsOnDemand = true, WavesAreCalled = true }),
            (room => room.isS303, new() { StartsOnDemand = true, Ended = room => room._sc_interactS303?.reward() }),
            (
                room => room.isS305,
                new()
                {
                    StartsOnDemand = true,
                    Begun = room => room._sc_interactS305!.health.activateHealth(),
                    Ended = room => room._sc_interactS305?.reward(),
                }
            ),
            (room => room.isS306, new() { StartsOnDemand = true, Ended = room => room._sc_interactS306?.reward() }),
        ];

        /// <summary>The room is at peace until its own object starts the fight.</summary>
        public bool StartsOnDemand { get; private init; }

        /// <summary>The camera frames the room while the fight lasts.</summary>
        public bool IsFramed { get; private init; } = true;

        /// <summary>There is nobody to fight: the doors stay open, and the traps run until the player is through.</summary>
        public bool IsTrapRun { get; private init; }

        /// <summary>Against the clock, each wave joins what is left of those before it.</summary>
        public bool WavesKeepComing { get; private init; }

        /// <summary>The player calls every wave, and is free between them.</summary>
        public bool WavesAreCalled { get; private init; }

        /// <summary>As a fight on demand begins, behind the doors that close.</summary>
        public Action<_Sc_TriggerSalleEnemies>? Begun { get; private init; }

        /// <summary>As the fight ends, whether it was won or called off.</summary>
        public Action<_Sc_TriggerSalleEnemies>? Ended { get; private init; }

        /// <summary>After the end of a fight whose last enemy was beaten.</summary>
        public Action<_Sc_TriggerSalleEnemies>? Beaten { get; private init; }

        public static FightRules Of(_Sc_TriggerSalleEnemies room) =>
            Array.Find(Special, row => row.IsMarked(room)).Rules ?? Ordinary;
    }
}
