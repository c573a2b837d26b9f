namespace Trailvex.Engine;

/// <summary>Handles typed text and keys while its object is selected.</summary>
internal interface ITextHandler
{
    void OnText(string text);

    /// <summary>Returns whether the key was handled.</summary>
    bool OnKey(KeyCode key, KeyModifiers modifiers);
}
