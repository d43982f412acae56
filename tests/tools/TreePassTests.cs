/*
 * Builds faulty entity trees in a Host and checks that each fault is reported in the expected
 * words. The first test takes its trees from Mistakes and reads the findings of TreePass. The
 * second builds enemies with a very short wind-up and reads the errors that the host has gathered.
 */
namespace Korvan.Tests;

/// <summary>The faults that lint finds in entity trees.</summary>
public sealed class TreePassTests
{
    /// <summary>
    /// The key is a piece of the report expected for the mistake that the value makes on the root.
    /// </summary>
    private static readonly Dictionary<string, Action<Entity>> Mistakes = new()
    {
        ["needs the child 0"] = root => root.Add<_Sc_pistolBullet>(),
        ["is not a state"] = root => root.Add(new Animator { Controller = new AnimatorController().Any("nowhere") }),
        ["sets 'start'"] = root => root.Add<_Sc_pressstartAnimState>(),
        ["no clip 'qq'"] = root => root.AddRig("creatures/cantor").StartClip = "qq",
        ["names 'qq'"] = root => root.AddRig(new RigData("creatures/cantor").Skin("odd", hide: ["qq"])),
        ["is an empty mask"] = root => root.Add<_Sc_TourelleDetection>(),
        ["not one of the game's sounds"] = root =>
            root.Add(new _Sc_pistolBullet { laserSound = new _Sc_simpleAudioEvent() }),
        ["its scale is zero"] = root => root.LocalScale = new(1, 0),
    };

    [Fact]
    public void EachKindOfMistakeIsReported()
    {
        using var host = new Host();
        foreach (var (report, mistake) in Mistakes)
            Assert.Contains(
                report,
                string.Join('\n', new TreePass().ProblemsOf(new Template("Faulty", mistake).Build()))
            );
    }

    [Fact]
    public void AWindUpTooShortToReactToIsReported()
    {
        const float Blink = 0.01f;
        using var host = new Host();
        static Enemy Cantor() => Enemy.Walker("cantor", health: 10, speed: 10);
        // The same short time enters by four ways: the timing, a tell, a lane and a laser.
        Enemy[] hasty =
        [
            Cantor().Timing(Blink),
            Cantor().Tree(brain => brain.Tell(Blink)),
            Cantor().Tree(brain => brain.Lane(10, Blink)),
            Cantor().With(body => body.AddLaser()).Tree(brain => brain.Laser(Blink, lockSeconds: Blink)),
        ];
        foreach (var kind in hasty)
        {
            kind.Template.Build();
            // One error for each kind is expected, so an error left over from the kind before
            // would fail the test.
            Assert.StartsWith("cantor: an attack is shown for", Assert.Single(host.TakeErrors()));
        }
    }
}
