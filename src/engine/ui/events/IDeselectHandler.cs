namespace Korvan.Engine;

/// <summary>Hears its object lose the focus.</summary>
public interface IDeselectHandler
{
    void OnDeselect();
}
