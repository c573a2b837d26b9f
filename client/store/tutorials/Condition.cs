namespace Trailvex.Client;

/// <summary>Decides whether a tutorial may show.</summary>
public abstract class Condition
{
    public abstract bool Evaluate();
}
