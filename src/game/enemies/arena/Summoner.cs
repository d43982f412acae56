namespace Korvan.Game;

/// <summary>Places things on free spots one after another, and takes no new request meanwhile.</summary>
public abstract class Summoner : SpotPicker
{
    /// <summary>Retries for each spot.</summary>
    public int maxTry = 100;

    public bool canSummon = true;

    private int amountToSpawn;

    /// <summary>How many the volley under way has placed.</summary>
    protected int Placed { get; set; }

    /// <summary>Answers whether the pool had one to give.</summary>
    protected abstract bool PlaceOne(Vector2 spot);

    protected virtual void EndVolley()
    {
        canSummon = true;
        StopAll();
    }

    /// <summary>The first comes at once, whatever the amount.</summary>
    protected void StartVolley(int amount, float interval)
    {
        (canSummon, amountToSpawn, Placed) = (false, amount, 0);
        Run(Volley(interval));
    }

    private IEnumerator<Wait> Volley(float interval)
    {
        do
        {
            int retries = maxTry;
            if (PlaceOne(PickSpot(ref retries)))
                Placed++;
            yield return Wait.Seconds(interval);
        } while (Placed < amountToSpawn);
        EndVolley();
    }
}
