namespace Korvan.Tools;

/// <summary>The least that a busy picture could be: a tiled floor, 3,000 small sprites, 32 lights and a post pass.</summary>
public static class BareSprites
{
    private const int Sprites = 3000;
    private const int Lights = 32;
    private const float SpritePixels = 32;
    private const float LightPixels = 256;

    /// <summary>Composes it once, in a world of its own, so that drawing it is the batcher's work alone.</summary>
    public static Picture Compose()
    {
        using var host = new Host();
        var screen = Screen.Size;
        host.Spawn(new Camera { Size = screen.Y / 2, IsMain = true }, screen / 2);
        var post = host.Spawn(new PostEffects());
        post.Bloom.Value = 0;
        post.Aberration.Value = post.LensDistortion.Value = post.Grain.Value = 0.1f;

        var field = host.Spawn(new SpriteField());
        var tile = new Rect(0, 0, SpritePixels, SpritePixels);
        for (float y = 0; y < screen.Y; y += SpritePixels)
        for (float x = 0; x < screen.X; x += SpritePixels)
            field.Add(Art.White, tile, DrawList.Whole, Matrix3x2.CreateTranslation(x, y), Paint.Plain);

        var random = new Random(1);
        Vector2 Anywhere() => screen * new Vector2(random.NextSingle(), random.NextSingle());
        for (int i = 0; i < Sprites; i++)
        {
            var pose = Matrix3x2.CreateRotation(i) * Matrix3x2.CreateTranslation(Anywhere());
            field.Add(Art.Sprite("fx/glow"), tile, DrawList.Whole, pose, Paint.Plain);
        }
        for (int i = 0; i < Lights; i++)
            host.Spawn(new Light { Radius = LightPixels / 2, Squash = 1 }, Anywhere());

        host.Frames();
        var picture = new Picture();
        picture.Compose();
        return picture;
    }
}
