namespace Korvan.Game;

/// <summary>Shows a room's content, lights, props and doors only while the camera is near it.</summary>
public sealed class _Sc_CullingRoom : Component
{
    /// <summary>A secret room is left as it is until its wall falls.</summary>
    public bool isSecret;
    public bool isRewardRoom;

    private bool show;

    private List<Light> lightArray = [];
    private List<_Sc_psymExtractorAnim> _sc_psymExtractorAnimList = [];
    private List<_Sc_objDestrucManager> objDestrucParent = [];

    private Entity Content => Entity.Parent![TileLayout.Dressing];

    // The room controller may arrive with the tile's content, after this has started.
    private _Sc_DoorSystem? _doorSys =>
        Entity.Parent!.Find(TileLayout.Room)?.Find(RoomLayout.DoorSet)?.Get<_Sc_DoorSystem>();

    public void setCulling()
    {
        if (isSecret)
            return;
        Content.Active = show;
        if (isRewardRoom)
            return;
        _doorSys?.Doorculling(show);
        foreach (var light in lightArray)
            light.Entity.Active = show;
        foreach (var props in objDestrucParent)
            if (props != null)
                props.Entity.Active = show;
        RunExtractors(show);
    }

    public void Hide() => Show(false);

    /// <summary>Shows the room wherever the camera is.</summary>
    public void forceCulling()
    {
        Content.Active = true;
        _doorSys?.Doorculling(display: true);
        RunExtractors(true);
    }

    protected override void OnStart()
    {
        if (isRewardRoom)
            return;
        var tile = Entity.Parent!;
        objDestrucParent = tile.GetAllInChildren<_Sc_objDestrucManager>();

        lightArray = Content.Find(TileLayout.Lights)?.GetAllInChildren<Light>() ?? [];
        var decoParent = Content.Find(TileLayout.Decoration);
        _sc_psymExtractorAnimList = decoParent?.GetAllInChildren<_Sc_psymExtractorAnim>(includeInactive: true) ?? [];
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Layer == Layers.CullingLayer)
            Show(true);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Entity.Layer == Layers.CullingLayer)
            Show(false);
    }

    private void Show(bool shown)
    {
        show = shown;
        setCulling();
    }

    private void RunExtractors(bool running)
    {
        foreach (var extractor in _sc_psymExtractorAnimList)
        {
            if (running)
                extractor.activate();
            else
                extractor.desactivate();
        }
    }
}
