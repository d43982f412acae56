namespace Korvan.Tests;

/// <summary>What single kinds do about their surroundings.</summary>
public sealed class HabitTests : IDisposable
{
    private readonly Host host = new();
    private readonly Arena arena;

    public HabitTests()
    {
        arena = host.StartArena(0, "fight-hall");
        _ = new Victim(host);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void AWardenRaisesItsBubbleBesideAnAlly()
    {
        var ally = arena.AddEnemy(Roster.Kiln, new(20, -10), awake: false);
        var warden = arena.AddEnemy("warden", new(20, 10));

        host.Until(() => warden.Entity.DistanceTo(ally.Entity) < 10, seconds: 3);
    }

    [Theory, InlineData(false, 2), InlineData(true, 3)]
    public void AKilnLobsOneMoreShellAtAPlayerInCover(bool covered, int shells)
    {
        if (covered)
        {
            var wall = new Entity("Wall")
            {
                Position = arena.Player.Position + new Vector2(10, 0),
                Tag = Tags.Wall,
                Layer = Layers.LdObject,
            };
            wall.Add(new BoxCollider { Size = new(2, 30) });
            Scene.Add(wall);
        }
        var kiln = arena.AddEnemy(Roster.Kiln, arena.Player.Position - arena.Room.Position + new Vector2(30, 0));
        int lobs = 0;
        bool lobbing = false;

        host.Until(() =>
        {
            lobs += kiln.State!.recover && !lobbing ? 1 : 0;
            lobbing = kiln.State.recover;
            return lobs > 0 && kiln.State.walking;
        });

        Assert.Equal(shells, lobs);
    }

    [Fact]
    public void AnElderYaroisonCorruptsTheGroundWhereItLies()
    {
        var elder = arena.AddEnemy("yaroison-archive", new(25, 0));

        host.Until(() => Scene.Find<_Sc_CorruptedArea>() != null, seconds: 30);

        Assert.InRange(elder.Entity.DistanceTo(Scene.Find<_Sc_CorruptedArea>()!.Entity), 0, 3);
    }
}
