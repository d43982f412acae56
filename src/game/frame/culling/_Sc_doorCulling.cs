namespace Korvan.Game;

/// <summary>Keeps a door visible while at least one of the rooms that it joins is shown.</summary>
public sealed class _Sc_doorCulling : Component
{
    public Entity door1 = null!;
    public Entity door2 = null!;

    /// <summary>The start room's door keeps its count of shown rooms.</summary>
    public bool isStart;
    public bool isSecret;
    public int numberOfRoom;

    private Entity Door => Entity.Parent!;

    private Entity decoObj => Door[DoorLayout.Decoration];

    private _Sc_doorResize _sc_doorResize => Door.Require<_Sc_doorResize>();

    public void setCulling(bool active)
    {
        if (isSecret)
            return;
        if (!isStart)
            numberOfRoom = Math.Max(0, numberOfRoom + (active ? 1 : -1));
        Show(numberOfRoom > 0);
    }

    public void startCull()
    {
        if (!isStart)
            numberOfRoom = 0;
        Show(false);
    }

    /// <summary>The wall in front of this secret door has fallen.</summary>
    public void activateSecret()
    {
        _sc_doorResize.alreadyActivated = false;
        decoObj.Active = true;
    }

    protected override void OnStart()
    {
        if (isSecret)
            Show(false);
        ShowLights(false);
    }

    private static void ShowLeaf(Entity leaf, bool shown)
    {
        leaf.Get<Renderer>()?.Enabled = shown;
        leaf.Get<Rig>()?.Enabled = shown;
    }

    private void Show(bool shown)
    {
        ShowLeaf(door1, shown);
        ShowLeaf(door2, shown);
        decoObj.Active = shown;
        door1.Get<Animator>()?.Enabled = shown;
        Door[DoorLayout.Blocker].Get<Collider>()?.Enabled = shown;
        if (_sc_doorResize.alreadyActivated)
            ShowLights(shown);
    }

    private void ShowLights(bool shown) => door1[0].Active = door2[0].Active = shown;
}
