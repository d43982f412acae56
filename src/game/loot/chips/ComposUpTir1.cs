namespace Korvan.Game;

/// <summary>An upgrade of one of the Korvan's attacks, under the id by which the upgrade menu knows it.</summary>
public sealed class ComposUpTir1
{
    public string ComposUpName = "doliP1";
    public _Sc_puceData ComposUpdata = null!;
    public bool unlocked;
    public bool selected;
    public string id = "1P01";
}
