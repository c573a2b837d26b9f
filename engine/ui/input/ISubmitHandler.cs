namespace Trailvex.Engine;

/// <summary>Handles Enter or Space while its object is selected.</summary>
public interface ISubmitHandler
{
    void OnSubmit();
}
