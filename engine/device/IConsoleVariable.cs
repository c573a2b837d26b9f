namespace Trailvex.Engine;

/// <summary>A variable as the console shows it.</summary>
internal interface IConsoleVariable
{
    string Name { get; }
    string Text { get; }

    /// <summary>False when the text can't be parsed as the variable's type.</summary>
    bool TrySet(string text);
}
