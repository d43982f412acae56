namespace Korvan.Content;

/// <summary>The light that pours through an open gate into a quiet room, and shows the way on.</summary>
public sealed class GateLight : Component
{
    private const float Length = 30;
    private const float OnFloor = 0.7f;
    private const float InAir = 0.26f;
    private const int Motes = 7;

    private static readonly Rect Area = new(-14, 0, 28, Length);

    private readonly Sprite fan = Art.Sprite("fx/gate-light");
    private readonly Gate gate;
    private readonly Vector2 inward;

    private GateLight(Gate gate, Vector2 inward) => (this.gate, this.inward) = (gate, inward);

    private Matrix3x2 Pose =>
        Matrix3x2.CreateRotation(MathF.Atan2(-inward.X, inward.Y)) * Matrix3x2.CreateTranslation(Entity.Position);

    private float Strength => gate.Openness * Calm.Share;

    public static void AddTo(Gate gate, Side side)
    {
        var light = gate.Entity.Add(new GateLight(gate, -side.Outward()));
        gate.Entity.Add(new Painted(light.Reach, light.DrawOnFloor) { SortingLayer = SortingLayer.Light });
        gate.Entity.Add(
            new Painted(light.Reach, light.DrawInAir) { SortingLayer = SortingLayer.Ground, SortingOrder = -5 }
        );
    }

    private Rect Reach() => Strength > 0 ? Area.Transformed(Pose) : default;

    private void DrawOnFloor(DrawList list) =>
        list.Sprite(fan, Area, DrawList.Whole, Pose, Paint.Additive(Calm.Sun.WithAlpha(OnFloor * Strength)));

    private void DrawInAir(DrawList list)
    {
        var pose = Pose;
        list.Sprite(fan, Area, DrawList.Whole, pose, Paint.Additive(Calm.Gold.WithAlpha(InAir * Strength)));
        list.Sprite(
            Art.Halo,
            Rect.Around(Vector2.Zero, new Vector2(15, 9)),
            DrawList.Whole,
            pose,
            Paint.Additive(Calm.Gold.WithAlpha(0.5f * Strength))
        );
        for (int i = 0; i < Motes; i++)
        {
            float age = Maths.Repeat(0.11f * Time.Now + i / (float)Motes, 1);
            var place = new Vector2((3 + 6 * age) * MathF.Sin(2.4f * i + age), 0.8f * Length * age);
            var shine = Paint.Additive(Calm.Gold.WithAlpha(Strength * MathF.Sin(MathF.PI * age)));
            list.Sprite(Art.Halo, Rect.Around(place, new Vector2(0.8f + 0.25f * (i % 3))), DrawList.Whole, pose, shine);
        }
    }
}
