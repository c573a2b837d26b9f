namespace Trailvex.Engine;

/// <summary>A variable as the console shows it.</summary>
internal interface IConsoleVariable
{
    string Name { get; }
    string Text { get; }

    /// <summary>False when the text is no value of its kind.</summary>
    bool TrySet(string text);
}
