namespace Trailvex.Engine;

/// <summary>The developers' console: actions to press and variables to change while the game runs.</summary>
public interface IConsole
{
    bool Enabled { get; set; }
    void AddAction(object owner, string name, Action action);
    void RemoveActions(object owner);
    ConsoleVariable<T> AddVariable<T>(string name, T value);
}
