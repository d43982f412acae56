namespace Korvan.Tools;

/// <summary>Every so often grabs the keyboard and the mouse, and presses anything that a player could.</summary>
internal sealed class Monkey(Host host, int seed)
{
    private static readonly Key[] Keys =
    [
        Key.W,
        Key.A,
        Key.S,
        Key.D,
        Key.Up,
        Key.Down,
        Key.Left,
        Key.Right,
        Key.Space,
        Key.Q,
        Key.E,
        Key.R,
        Key.F,
        Key.C,
        Key.M,
        Key.Tab,
        Key.L,
        Key.T,
        Key.Escape,
        Key.Enter,
        Key.Z,
        Key.X,
        Key.Delete,
    ];

    private readonly Random dice = new(seed);
    private float nextFit;

    public void Meddle()
    {
        if (Time.RealNow < nextFit)
            return;
        new MenuUser(host).Mash(dice, seconds: 0.2f + 2 * dice.NextSingle(), Keys);
        nextFit = Time.RealNow + 1 + 14 * dice.NextSingle();
    }
}
