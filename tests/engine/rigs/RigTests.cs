namespace Korvan.Tests;

/// <summary>Rigs, their clips and their skins.</summary>
public sealed class RigTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("attack2", Move.Attack)]
    [InlineData("preAttack", Move.WindUp)]
    [InlineData("IDLE OPEN", Move.Opened)]
    [InlineData("run_back", Move.Walk)]
    [InlineData("white", null)]
    public void ClipNamesAreReadByTheirWords(string name, Move? move) =>
        Assert.Equal(move, new RigData("creatures/cantor").FindClip(name)?.Move);

    [Fact]
    public void AnAnimatorWaitsForTheRigClipsOwnDuration()
    {
        var rig = Spawn(new RigData("creatures/kiln").Clip("lob", Move.Shoot, 1));
        var animator = rig.Entity.Add(new Animator { Controller = Controllers.Pulses("idle", "lob") });
        animator.Play("lob");
        host.Seconds(0.9f);
        Assert.Equal("lob", rig.Track.Clip!.Name);
        host.Seconds(0.2f);
        Assert.Equal("idle", rig.Track.Clip!.Name);
    }

    [Fact]
    public void TheHitFlashKeepsTheSkinBeneathItAndDullsWhenRepeated()
    {
        var rig = Spawn(new RigData("creatures/cantor").Skin("bald", hide: ["crest"]));
        var whole = Drawn(rig).Count;
        Assert.False(rig.SetSkin("Bald"));
        rig.SetSkin("bald");
        rig.SetSkin("HIT");
        Assert.Equal(whole - 1, Drawn(rig).Count);
        Assert.True(Drawn(rig).Quads[0].Colors.TopLeft.B > 2);

        rig.SetSkin("Base");
        Assert.Equal(whole, Drawn(rig).Count);
        Assert.Equal(1, Drawn(rig).Quads[0].Colors.TopLeft.B);

        rig.SetSkin("HIT");
        Assert.InRange(Drawn(rig).Quads[0].Colors.TopLeft.B, 1.1f, 2);
    }

    [Fact]
    public void EveryMoveStaysWithinTheBoundsUsedForCullingAndADeathLeavesNothing()
    {
        foreach (var sheet in new[] { "creatures/pilot", "creatures/korvan", "creatures/cantor", "props/urn" })
        foreach (var move in Enum.GetValues<Move>())
        {
            var rig = Spawn(new RigData(sheet).Clip("clip", move, 1));
            rig.Play("clip");
            for (var i = 0; i < 21; i++)
            {
                rig.Advance(0.05f);
                foreach (var quad in Drawn(rig).Quads)
                    Assert.True(
                        rig.Renderer.Bounds.Contains((quad.Points.TopLeft + quad.Points.BottomRight) / 2),
                        $"{sheet} {move} {i}"
                    );
            }
            if (move == Move.Death)
                Assert.All(
                    Drawn(rig).Quads.ToArray(),
                    quad => Assert.Equal(quad.Points.TopLeft, quad.Points.BottomRight)
                );
        }
    }

    private static Rig Spawn(RigData data) => Scene.Add(new Entity("figure")).AddRig(data);

    private static DrawList Drawn(Rig rig)
    {
        var list = new DrawList();
        rig.Renderer.Draw(list);
        return list;
    }
}
