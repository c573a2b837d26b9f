namespace Trailvex.Engine;

/// <summary>A control that takes what is typed while it is selected.</summary>
internal interface ITextHandler
{
    void OnText(string text);

    /// <summary>Returns whether the key was handled.</summary>
    bool OnKey(KeyCode key, KeyModifiers modifiers);
}
