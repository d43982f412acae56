namespace Korvan.Game;

/// <summary>Holds the destination area that a summoned enemy shares with its boss.</summary>
public sealed class _Sc_SetDestinationCircle : Component
{
    public _Sc_RandomPositionInCircle? _randomPos;

    public void getObject(_Sc_RandomPositionInCircle area) => _randomPos = area;
}
