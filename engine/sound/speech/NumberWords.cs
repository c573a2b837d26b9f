namespace Trailvex.Engine;

/// <summary>The recordings of consecutive whole numbers.</summary>
public sealed class NumberWords : Asset
{
    /// <summary>The number that the first recording says.</summary>
    public int First;

    public List<Recording> Recordings = [];
}
