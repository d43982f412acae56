namespace Korvan.Content;

/// <summary>Keeps a picture at the foot of a list as tall as the room that the list leaves.</summary>
public sealed class FillsRest(UiRect list, float room) : UiComponent
{
    protected override void OnLateFrame() => UiRect.Height = Math.Max(0, room - list.Height);
}
