namespace Korvan.Engine;

/// <summary>Hears the cancel action while its object has the focus.</summary>
public interface ICancelHandler
{
    void OnCancel();
}
