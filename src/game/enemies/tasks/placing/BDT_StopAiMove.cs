namespace Korvan.Game;

/// <summary>Holds or frees the path agent.</summary>
public sealed class BDT_StopAiMove : AiAction
{
    public bool activate;

    protected override void Act() => Owner.Require<PathAgent>().CanMove = activate;
}
