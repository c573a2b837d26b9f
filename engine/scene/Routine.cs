namespace Trailvex.Engine;

/// <summary>Work that a component has started and can stop.</summary>
public sealed class Routine
{
    public bool IsRunning => throw new NotImplementedException();
}
