/*
 * Collects room sprites through AddSprite; Activation swaps the cameras, then shows or hides the
 * buttons and makes the ones still lacking. Buttons are kept between activations, and each has the
 * same index in goList as its sprite in spriteList.
 */
namespace Korvan.Game;

/// <summary>A trial of the map view: a second camera, and a button over each room's sprite.</summary>
public sealed class TestSeeCam : Component
{
    public Template bouton = null!;

    /// <summary>The play camera, then the map camera.</summary>
    public Camera[] cameras = [];

    private readonly List<Entity> spriteList = [];
    private readonly List<Entity> goList = [];
    private int roomNbr;

    public void AddSprite(Entity sprite)
    {
        // A repeated sprite would get a second button.
        if (!spriteList.Contains(sprite))
            spriteList.Add(sprite);
    }

    public void Activation(bool active)
    {
        (cameras[0].Enabled, cameras[1].Enabled) = (!active, active);
        // The cameras have switched by now; the buttons wait until there are as many sprites as
        // OnStart counted SendToMapList components.
        if (active && spriteList.Count < roomNbr)
            return;
        goList.ForEach(button => button.Active = active);
        if (!active)
            return;

        Log.Info("Verif");
        // Passes over sprites that already have a button: with 3 buttons and 5 sprites, only the
        // last two are made.
        goList.AddRange([.. spriteList.Skip(goList.Count).Select(MakeButton)]);
        foreach (var button in goList)
        {
            button.GetInChildren<OnSelectMap>()!.PlayerGo = PlayingPlayers.GetPlayerObject(0)!;
            Log.Info("goList.. 0");
        }
        UiEvents.Select(UiEvents.FirstSelected = goList.LastOrDefault());
    }

    protected override void OnStart()
    {
        roomNbr = Scene.All<SendToMapList>().Count;
        Activation(active: false);
    }

    private Entity MakeButton(Entity sprite)
    {
        var (camera, button) = (cameras[1], bouton.Spawn(Entity));
        button.GetInChildren<OnSelectMap>()!.Pos = sprite.Position;
        button.Name = "Salle " + sprite.Name;
        button.Position = camera.WorldToScreen(sprite.Position);

        var worldSize = (sprite.Require<SpriteRenderer>().Sprite?.Size ?? Vector2.Zero) * sprite.LocalScale;
        // A world size of (8, 4), a camera Size of 10, an Aspect of 16/9 and 1920 by 1080 pixels
        // give about (0.4, 0.356) here, and then a button of (384, 192), which keeps the sprite's
        // 2 to 1 shape.
        var screenSize = worldSize * 0.5f / camera.Size * new Vector2(1, camera.Aspect);
        var pixelSize = screenSize * camera.PixelSize * 0.5f;
        button.UiRect.Size = pixelSize;
        Log.Info(string.Format("World size: {0}, Screen size: {1}, Pixel size: {2}", worldSize, screenSize, pixelSize));
        return button;
    }
}
