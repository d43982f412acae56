namespace Korvan.Game;

/// <summary>The values that go with <see cref="Achievement.BossKilled"/>.</summary>
public static class SlainBoss
{
    public const int Vizav = 0;
    public const int VizavClone = 1;
    public const int Vored = 2;
    public const int Dedavu = 3;
    public const int Akrux = 4;
    public const int Zibal = 5;
    public const int Azimech = 6;
    public const int Virivavo = 7;
}
