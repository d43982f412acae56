namespace Korvan.Engine;

/// <summary>Hears a held pointer move, after a press that began on its object.</summary>
public interface IDragHandler
{
    void OnDrag(Pointer pointer);
}
