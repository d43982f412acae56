namespace Korvan.Engine;

/// <summary>Hears a press that began and ended on its object.</summary>
public interface IClickHandler
{
    void OnClick(Pointer pointer);
}
