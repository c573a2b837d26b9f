namespace Trailvex.Engine;

/// <summary>Lets an asset report its own problems to the content check.</summary>
public interface IAuthoredCheck
{
    IEnumerable<string> Check();
}
