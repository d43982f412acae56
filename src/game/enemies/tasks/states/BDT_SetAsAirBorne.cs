namespace Korvan.Game;

/// <summary>Marks the enemy as in the air, where burning ground spares it, or as landed.</summary>
public sealed class BDT_SetAsAirBorne : AiAction
{
    public bool setAirborneAs;

    protected override void Act() => Health.isAirborne = setAirborneAs;
}
