namespace Korvan.Content;

/// <summary>Lifts the pilot's bubbles over the Korvan's head while the pilot is in it.</summary>
public sealed class RaisedInKorvan(float onFoot, float inKorvan) : Component
{
    protected override void OnLateFrame() =>
        Entity.LocalPosition = new(0, Sc_Cerveau.instance.sc_switch.IsKorvan ? inKorvan : onFoot);
}
