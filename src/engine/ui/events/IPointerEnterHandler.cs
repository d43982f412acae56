namespace Korvan.Engine;

/// <summary>Hears the pointer come over its object or anything below it.</summary>
public interface IPointerEnterHandler
{
    void OnPointerEnter(Pointer pointer);
}
