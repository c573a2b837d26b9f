namespace Trailvex.Client.Run;

/// <summary>What a graph needs to reset a variable.</summary>
public interface IVariable
{
    /// <summary>Sets the value to false, zero or null; a constant keeps its own.</summary>
    void SetToDefault();
}
