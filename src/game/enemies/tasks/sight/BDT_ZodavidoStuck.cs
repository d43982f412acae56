namespace Korvan.Game;

/// <summary>Whether a Zodavido's charge has hit something. As a setter, it clears that.</summary>
public sealed class BDT_ZodavidoStuck : AiCondition
{
    public bool setter;
    public _Sc_collisionZodavido _scaruColl = null!;

    protected override bool Holds()
    {
        if (setter)
            _scaruColl.stuck = false;
        return setter || _scaruColl.stuck;
    }
}
