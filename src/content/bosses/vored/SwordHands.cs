namespace Korvan.Content;

/// <summary>Takes the hands that whirl Vored's great sword away from his sides, since they are drawn on its grip.</summary>
public sealed class SwordHands(Entity marker, Rig figure, params string[] hands) : Component
{
    protected override void OnLateFrame()
    {
        var color = marker.GetInChildren<_Sc_VoredEspadon>() == null ? Color.White : Color.Clear;
        foreach (var hand in hands)
            figure.SetSlotColor(hand, color);
    }
}
