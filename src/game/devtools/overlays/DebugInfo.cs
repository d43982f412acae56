/*
 * Samples a smoothed frame time each frame for the rate and its colour, while the room line waits
 * for OnRoomChanged and the build is written once.
 */
namespace Korvan.Game;

/// <summary>Shows the frame rate, the build and the room, and starts the log console.</summary>
public sealed class DebugInfo : Singleton<DebugInfo>
{
    public Label tFPS = null!;
    public Label tVersion = null!;
    public Label tRoom = null!;

    private FrameTimeAverage average;
    private int shownRate;

    public void OnRoomChanged(string roomName) =>
        tRoom.Text = $"Biome {_Sc_roundManager.currentBiome + 1} - {roomName}";

    protected override void OnInstanceCreated()
    {
        tRoom.Text = "";
        tVersion.Text = "build " + App.Version;
    }

    protected override void OnStart() => Entity.Add(new LogConsole { Key = Key.F1 });

    protected override void OnFrame()
    {
        average.Sample();
        tFPS.Color = average.Color;
        var rate = Maths.Round(average.Rate);
        // The text is rebuilt only when the rounded rate changes: 59.8 and 60.3 both show as 60.
        if (rate != shownRate)
            tFPS.Text = "fps " + (shownRate = rate);
    }
}
