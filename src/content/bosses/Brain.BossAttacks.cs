using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// The steps that the attacks of several bosses share.
public sealed partial class Brain
{
    /// <summary>Gives the boss a gun for each volley, and fires them together.</summary>
    public Node FireNew(Volley volley, params Volley[] others) =>
        Fire([.. others.Prepend(volley).Select(each => Body.AddGun(each).attackID)]);

    /// <summary>Places a strike from a pool where the enemy stands.</summary>
    public Node StrikeHere(string pool) => new BDT_SpawnEnemyHitbox { objectToSpawn = pool, target = Body.Root };

    /// <summary>Runs a salvo of beams until its last has fired.</summary>
    public static Node Salvo(_Sc_DedavuRandomLasers salvo) =>
        Finally(
            salvo.cancelLasers,
            new BDT_DedavuRandomLasers { _randomLaser = salvo },
            UntilFailure(Check(() => salvo.IsUnderWay)),
            Delay(0.2f)
        );

    /// <summary>Marks a lane that follows the target, and holds it still for long enough to be stepped out of.</summary>
    public Node AimedLane(float length, float seconds)
    {
        const float HeldSeconds = 0.45f;
        return Lane(length, seconds, Delay(seconds - HeldSeconds), Locked(Delay(HeldSeconds)));
    }
}
