namespace Korvan.Content;

/// <summary>Keeps a picture at the foot of a list as tall as the room that the list leaves. Where that is too little, it shows none.</summary>
public sealed class FillsRest(UiRect list, float room) : UiComponent
{
    private const float LeastHeight = 120;

    protected override void OnLateFrame()
    {
        var rest = room - list.Height;
        UiRect.Height = rest < LeastHeight ? 0 : rest;
    }
}
