/*
 * Builds the pieces of a BenchArena as entities with colliders and runs them in a Host. The
 * constructor sets the step and the layers before it adds walls, walkers with hurt boxes, and
 * shots. Frame changes which shots rest and ticks the world once; Shot and Walker move themselves,
 * and Shot counts its trigger enters. The caller must dispose the arena, which disposes the host.
 */
namespace Korvan.Tools;

/// <summary>The arena built from entities in a running world. Each of its frames holds exactly one physics step.</summary>
internal sealed class LiveArena : IDisposable
{
    private const int WallLayer = 8,
        BodyLayer = 9,
        HurtLayer = 10,
        ShotLayer = 11;

    private readonly Host host = new();
    private readonly List<Shot> shots = [];
    private int step;

    public LiveArena(BenchArena arena)
    {
        // Equal to the time that Frame hands to Tick; another value would break the match of one
        // step to a frame.
        Time.FixedStep = BenchArena.Step;
        // The table is mutual: a layer named in another's mask names it in turn. Shots meet hurt
        // boxes and walls but pass through bodies.
        Physics.SetLayersMetBy(WallLayer, LayerMask.Of(BodyLayer, ShotLayer));
        Physics.SetLayersMetBy(BodyLayer, LayerMask.Of(BodyLayer, WallLayer));
        Physics.SetLayersMetBy(HurtLayer, LayerMask.Of(ShotLayer));
        Physics.SetLayersMetBy(ShotLayer, LayerMask.Of(WallLayer, HurtLayer));

        foreach (var wall in arena.Walls)
            Scene.Add(Build(wall, WallLayer, isTrigger: false));
        foreach (var hurtBox in arena.HurtBoxes)
        {
            var walker = Build(new(BenchArena.Form.Circle, hurtBox.Position, new(0.5f)), BodyLayer, isTrigger: false);
            walker.Add(new Walker(walker.Add(new Body { Damping = 3 })));
            // The walker holds the position, so its child sits at zero; otherwise the position
            // would count twice.
            walker.AddChild(Build(hurtBox with { Position = Vector2.Zero }, HurtLayer, isTrigger: true));
            Scene.Add(walker);
        }
        foreach (var shot in arena.Shots)
        {
            var entity = Build(shot, ShotLayer, isTrigger: true);
            shots.Add(entity.Add(new Shot(shot.Velocity)));
            Scene.Add(entity);
        }
    }

    /// <summary>
    /// Counts from the first frame, warm-up included. Before any frame the division by 0 gives NaN.
    /// </summary>
    public double EntersPerFrame => shots.Sum(shot => (double)shot.Enters) / step;

    public void Frame()
    {
        // Wakes the group that the last frame put to rest, then rests the next. The first call
        // wakes shots 0, 20, 40 and so on and rests 1, 21, 41; the second wakes those and rests 2,
        // 22, 42.
        Switch(step++, on: true);
        Switch(step, on: false);
        host.World.Tick(BenchArena.Step);
    }

    public void Dispose() => host.Dispose();

    private static Entity Build(BenchArena.Piece piece, int layer, bool isTrigger)
    {
        var entity = new Entity
        {
            Position = piece.Position,
            Angle = piece.Angle,
            Layer = layer,
        };
        Collider collider = piece.Form switch
        {
            BenchArena.Form.Circle => new CircleCollider { Radius = piece.Half.X },
            BenchArena.Form.Box => new BoxCollider { Size = piece.Half * 2 },
            _ => new EdgeCollider { Points = [new(-piece.Half.X, 0), new(piece.Half.X, 0)] },
        };
        entity.Add(collider).IsTrigger = isTrigger;
        return entity;
    }

    private void Switch(int turn, bool on)
    {
        for (int i = turn % BenchArena.RestCycle; i < shots.Count; i += BenchArena.RestCycle)
            shots[i].Entity.Active = on;
    }

    /// <summary>Flies straight on and counts what it meets.</summary>
    private sealed class Shot(Vector2 velocity) : Component
    {
        public int Enters { get; private set; }

        protected override void OnFrame() => Position = BenchArena.Fly(Position, velocity);

        protected override void OnTriggerEnter(Collider other) => Enters++;
    }

    /// <summary>Crowds with all the others into each corner of the room in turn.</summary>
    private sealed class Walker(Body body) : Component
    {
        private const float Push = 40;
        private const int SecondsPerCorner = 3;

        protected override void OnStep()
        {
            // The corner changes every 3 seconds and repeats after 12. At 7 s, 7 / 3 % 4 is 2, so
            // the target lies (57, 37) from the room's corner.
            int corner = (int)Time.Now / SecondsPerCorner % 4;
            Vector2 target = BenchArena.Corner + new Vector2(corner is 0 or 3 ? 3 : 57, corner < 2 ? 3 : 37);
            body.AddForce((target - Position).Normalized() * Push);
        }
    }
}
