namespace Korvan.Content;

/// <summary>The smallest scene that shows the window alive: the Korvan walks, and any button changes the backdrop.</summary>
internal sealed class FirstLook : Component
{
    private const float Speed = 20;

    private static readonly Color[] Backdrops = [Color.Hex(0x141230), Color.Hex(0x1f6a70), Color.Hex(0xb8764a)];

    private int presses;

    public static void Build(Entity scene)
    {
        scene.AddChild("Camera").Add(new Camera { IsMain = true, Background = Backdrops[0] });
        var korvan = scene.AddChild("Korvan");
        korvan.Add(new SpriteRenderer { Sprite = Art.Sprite("creatures/korvan") });
        korvan.Add(new FirstLook());
    }

    protected override void OnFrame()
    {
        Position += Input.Axes("Horizontal", "Vertical") * Speed * Time.Delta;
        if (Input.AnyButtonPressed)
            Camera.Main!.Background = Backdrops[++presses % Backdrops.Length];
    }
}
