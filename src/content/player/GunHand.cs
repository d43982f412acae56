namespace Korvan.Content;

/// <summary>
/// Shows the pilot's gun in a hand while he is seen from the front or the back, where its pivot lies in his middle.
/// Only the picture and the flash move; shots start where they always do.
/// </summary>
public sealed class GunHand : Component
{
    /// <summary>From the body's axis to a hand.</summary>
    private const float Span = 1.5f;
    private const float PastHelmet = 2;

    public required Rig Figure { get; init; }
    public required Rig Gun { get; init; }
    public required Entity Flash { get; init; }

    protected override void OnLateFrame()
    {
        // The gun is mirrored to stay upright, so its own y points away from the body on either side.
        var aside = Figure.View switch
        {
            RigView.Front => Span,
            RigView.Back => -PastHelmet,
            _ => 0,
        };
        Gun.Offset = Gun.Offset with { Y = aside };
        Flash.LocalPosition = Flash.LocalPosition with { Y = aside };
    }
}
