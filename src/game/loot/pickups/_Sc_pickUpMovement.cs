namespace Korvan.Game;

/// <summary>Gives a new pickup its pop, and its push or its throw out of a chest.</summary>
public sealed class _Sc_pickUpMovement : LooseMotion
{
    private const float ChestClearTime = 0.2f;

    public float fromChestMinForce = 60;
    public float fromChestMaxForce = 100;
    public float timeBeforeRewind = 0.5f;

    public bool fromChest;
    public bool fromShop;
    public bool hasForce = true;

    public void spawnMovement(bool reward = false)
    {
        if (fromShop)
            return;
        Pop();
        if (!fromChest)
            Push();
    }

    public void chestMovement(Vector2 dir)
    {
        (fromChest, fromShop) = (true, false);
        if (Get<BoxCollider>() is { } myColl)
        {
            myColl.Enabled = false;
            RunAfter(ChestClearTime, () => myColl.Enabled = true);
        }
        Pop();
        if (rb != null)
            rb.AddImpulse(dir * Rng.Rules.Range(fromChestMinForce, fromChestMaxForce));
    }

    private void Pop()
    {
        if (Entity.GetInChildren<Rig>() is not { Entity: var visual })
            return;
        var punch = visual.PunchScale(visual.LocalScale * 1.5f, 0.5f, vibrato: 0, elasticity: 0);
        RunAfter(timeBeforeRewind, punch.Rewind);
    }
}
