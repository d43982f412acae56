namespace Korvan.Game;

/// <summary>Q logs every rig that is running.</summary>
public sealed class FindActiveSkeletonsInScene : Component
{
    protected override void OnFrame()
    {
        if (!DebugKeys.Pressed(Key.Q))
            return;
        foreach (var rig in Scene.All<Rig>().Where(rig => rig.Enabled))
            Log.Info(rig.Entity.Path);
    }
}
