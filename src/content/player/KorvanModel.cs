namespace Korvan.Content;

/// <summary>What sets one Korvan's body apart from the others'.</summary>
/// <param name="Name">Also names its pictures: "creatures/korvan-NAME" and "weapons/korvan-NAME".</param>
/// <param name="Pace">Its speed, against that of a common Korvan.</param>
/// <param name="ArmSpan">From its axis to a forearm, seen from the front.</param>
/// <param name="FanAngle">Degrees between the shots of a volley.</param>
public sealed record KorvanModel(
    string Name,
    Motion Gait,
    float Pace,
    float ArmSpan,
    float FanAngle,
    Func<Sc_basicAttack> Primary,
    Func<Sc_basicAttack> Secondary
)
{
    /// <summary>How large its portrait stands, against that of a common Korvan.</summary>
    public float Stature { get; init; } = 1;

    public RigData Look { get; } =
        new RigData($"creatures/korvan-{Name}", Gait)
            .Posed(stride: 0.62f / Pace)
            // The far fist leads, or it would swing out of sight behind the chest.
            .Clip(new RigClip("dash", Move.Dash, 0.32f) { Strength = 1.3f }.Turn("arm-far", (0, 115), (1, 115)));

    public RigData GunLook { get; } =
        new RigData($"weapons/korvan-{Name}").Clip("idle", Move.Still).Clip("attack", Move.Shoot, 0.18f);
}
