namespace Korvan.Game;

/// <summary>Keeps a door visible while at least one of the rooms that it joins is shown.</summary>
public sealed class _Sc_doorCulling : Component
{
    public Entity door1 = null!;
    public Entity door2 = null!;
    public bool isSecret;

    /// <summary>The start room's door keeps its count of shown rooms.</summary>
    public bool isStart;

    // A set and not a count: a room may be hidden twice, and a door that took itself for hidden would let the player through.
    private readonly HashSet<_Sc_DoorSystem?> shownRooms = [];

    public int numberOfRoom => shownRooms.Count;

    private Entity Door => Entity.Parent!;

    private Entity decoObj => Door[DoorLayout.Decoration];

    private Animator? porteAnimator => door1.Get<Animator>();

    private Collider? doorColl => Door[DoorLayout.Blocker].Get<Collider>();

    private Entity lightPorteParent => door1[0];

    private Entity lightPorteParent2 => door2[0];

    private _Sc_doorResize _sc_doorResize => Door.Require<_Sc_doorResize>();

    public void setCulling(bool active, _Sc_DoorSystem? room = null)
    {
        if (isSecret)
            return;
        if (!isStart && active)
            shownRooms.Add(room);
        else if (!isStart)
            shownRooms.Remove(room);
        Show(numberOfRoom > 0);
    }

    public void startCull()
    {
        if (!isStart)
            shownRooms.Clear();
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
        porteAnimator?.Enabled = shown;
        doorColl?.Enabled = shown;
        if (_sc_doorResize.alreadyActivated)
            ShowLights(shown);
    }

    private void ShowLights(bool shown) => lightPorteParent.Active = lightPorteParent2.Active = shown;
}
