namespace Korvan.Game;

/// <summary>A door between two rooms: its two leaves with their lights, and the walkway that it may drive.</summary>
public sealed class _Sc_doorResize : Component
{
    private static readonly Wait baseWFS = Wait.Seconds(1.25f);
    private static readonly Wait biome4WFS = Wait.Seconds(3);

    public Entity door1 = null!;
    public Entity door2 = null!;

    /// <summary>The scale and the world angle that the door takes in the dungeon, unless <see cref="dontRotate"/>.</summary>
    public Vector2 resizeVector;
    public float rotationQuaternion;
    public bool dontRotate;
    public bool isBossDoor;

    /// <summary>The last biome's doors take longer to settle.</summary>
    public bool biome4;
    public Entity? passerelle;

    /// <summary>The door is closed.</summary>
    public bool alreadyActivated;

    private Animator? _animator => door1.Get<Animator>();

    private Animator? _animator2 => door2.Get<Animator>();

    private Entity light1 => door1[0];

    private Entity light2 => door2[0];

    /// <summary>Closes or opens the door, unless it is so already.</summary>
    public void SetClosed(bool closed)
    {
        if (alreadyActivated == closed)
            return;
        alreadyActivated = closed;
        setAnim(fromFistDoor: false);
        Entity[DoorLayout.Blocker].Active = closed;
        Entity[DoorLayout.MapPiece].Active = true;
    }

    /// <summary>Plays the animation that matches <see cref="alreadyActivated"/>.</summary>
    public void setAnim(bool fromFistDoor)
    {
        door1.Active = door2.Active = true;
        SetLeaves("Idle", false);
        SetLeaves("Open", !alreadyActivated);
        SetLeaves("Close", alreadyActivated);
        passerelle
            ?.Require<_Sc_PaserelleMouvement>()
            .LaunchMove(alreadyActivated ? _Sc_PaserelleMouvement.FightStop : _Sc_PaserelleMouvement.RestStop);
        setLights(alreadyActivated);
        RunAfter(biome4 ? biome4WFS : baseWFS, resetIdleAnim);
    }

    public void setLights(bool state) => light1.Active = light2.Active = state;

    public void callPasserelle() => passerelle?.Require<_Sc_PaserelleMouvement>().canbeUsed = true;

    protected override void OnStart()
    {
        if (Entity.Parent != null)
            Entity.SetParent(Entity.Root);
        if (!dontRotate)
            (Entity.LocalScale, Entity.Angle) = (resizeVector, rotationQuaternion);
    }

    private void resetIdleAnim() => SetLeaves("Idle", true);

    private void SetLeaves(string parameter, bool value)
    {
        _animator?.SetBool(parameter, value);
        _animator2?.SetBool(parameter, value);
    }
}
