namespace Korvan.Engine;

/// <summary>Hears the end of a press that began on its object, wherever it ends.</summary>
public interface IPointerUpHandler
{
    void OnPointerUp(Pointer pointer);
}
