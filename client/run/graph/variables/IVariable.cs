namespace Trailvex.Client.Run;

/// <summary>What a graph needs to know of a variable to start with it anew.</summary>
public interface IVariable
{
    /// <summary>Sets the value to false, zero or nothing; a constant keeps its own.</summary>
    void SetToDefault();
}
