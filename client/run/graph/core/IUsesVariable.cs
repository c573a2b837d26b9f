namespace Trailvex.Client.Run;

/// <summary>A node that works with one variable, chosen by its purpose.</summary>
internal interface IUsesVariable : IAuthoredCheck
{
    string Name { get; }
    IVariable? Target { get; }

    IEnumerable<string> IAuthoredCheck.Check() => Target == null ? [$"The node \"{Name}\" names no variable."] : [];
}
