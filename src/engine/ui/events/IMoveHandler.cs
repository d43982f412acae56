namespace Korvan.Engine;

/// <summary>Hears a step of the arrows or the stick while its object has the focus.</summary>
public interface IMoveHandler
{
    void OnMove(MoveDirection direction);
}
