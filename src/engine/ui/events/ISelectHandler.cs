namespace Korvan.Engine;

/// <summary>Hears its object gain the focus.</summary>
public interface ISelectHandler
{
    void OnSelect();
}
