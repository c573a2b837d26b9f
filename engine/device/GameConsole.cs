/*
 * Keeps the console's actions and variables in the order in which they were added. Actions belong
 * to an owner and are removed together through it, while variables are found by their unique
 * names.
 */
namespace Trailvex.Engine;

/// <summary>The actions and variables that the developers' console offers.</summary>
internal sealed class GameConsole : IConsole
{
    private readonly List<ConsoleAction> actions = [];
    private readonly List<IConsoleVariable> variables = [];

    public bool Enabled { get; set; }
    public IReadOnlyList<ConsoleAction> Actions => actions;
    public IReadOnlyList<IConsoleVariable> Variables => variables;

    public void AddAction(object owner, string name, Action action)
    {
        ArgumentNullException.ThrowIfNull(owner);
        ArgumentNullException.ThrowIfNull(action);
        // While the console is disabled an action is dropped silently, and enabling it later
        // doesn't bring the action back.
        if (Enabled)
            actions.Add(new(owner, name, action));
    }

    /// <summary>
    /// Owners are compared by reference, so an equal but different object removes nothing.
    /// </summary>
    public void RemoveActions(object owner) => actions.RemoveAll(action => action.Owner == owner);

    public ConsoleVariable<T> AddVariable<T>(string name, T value)
    {
        // Names differ by case. Variables are registered even while the console is disabled.
        if (variables.Exists(variable => variable.Name == name))
            throw new ArgumentException($"The console has a variable {name} already.", nameof(name));
        var variable = new ConsoleVariable<T>(name, value);
        variables.Add(variable);
        return variable;
    }
}
