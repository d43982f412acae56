namespace Korvan.Content;

/// <summary>
/// Shows the pilot's gun in a hand while he is seen from the front, where its pivot lies in the middle of his body.
/// Only the picture and the flash move; shots start where they always do.
/// </summary>
public sealed class GunHand : Component
{
    /// <summary>From the body's axis to a hand.</summary>
    private const float Span = 1.5f;

    public required Rig Figure { get; init; }
    public required Rig Gun { get; init; }
    public required Entity Flash { get; init; }

    protected override void OnLateFrame()
    {
        // The gun is mirrored to stay upright, so its own y points away from the body on either side.
        var aside = Figure.View == RigView.Front ? Span : 0;
        Gun.Offset = Gun.Offset with { Y = aside };
        Flash.LocalPosition = Flash.LocalPosition with { Y = aside };
    }
}
