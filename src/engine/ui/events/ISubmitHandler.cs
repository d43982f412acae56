namespace Korvan.Engine;

/// <summary>Hears the confirm action while its object has the focus.</summary>
public interface ISubmitHandler
{
    void OnSubmit();
}
