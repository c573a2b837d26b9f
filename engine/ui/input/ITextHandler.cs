namespace Trailvex.Engine;

/// <summary>A control that takes what is typed while it is selected.</summary>
internal interface ITextHandler
{
    void OnText(string text);

    /// <summary>Whether the key had a meaning here.</summary>
    bool OnKey(KeyCode key, KeyModifiers modifiers);
}
