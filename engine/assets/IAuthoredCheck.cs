namespace Trailvex.Engine;

/// <summary>Lets an asset name its own problems, in words, for the content check.</summary>
public interface IAuthoredCheck
{
    IEnumerable<string> Check();
}
