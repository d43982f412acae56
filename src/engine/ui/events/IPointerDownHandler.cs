namespace Korvan.Engine;

/// <summary>Hears a mouse button or a finger go down on its object.</summary>
public interface IPointerDownHandler
{
    void OnPointerDown(Pointer pointer);
}
