namespace Korvan.Tests;

/// <summary>A pilot who counts the hearts lost, and gets each back at once.</summary>
internal sealed class Victim
{
    public Victim(Host host)
    {
        var health = Sc_Cerveau.instance._sc_piloteHealth;
        health.currentShield = 0;
        int hearts = health.CurrentHealth;
        host.Ticked += () =>
        {
            Hits += hearts - health.CurrentHealth;
            health.CurrentHealth = hearts;
        };
    }

    public int Hits { get; private set; }
}
