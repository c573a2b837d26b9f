namespace Trailvex.Engine;

/// <summary>Is told when the player presses Enter or Space while its object is selected.</summary>
public interface ISubmitHandler
{
    void OnSubmit();
}
