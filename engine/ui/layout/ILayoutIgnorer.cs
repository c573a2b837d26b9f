namespace Trailvex.Engine;

/// <summary>Can take its object out of the layout of its parent.</summary>
public interface ILayoutIgnorer
{
    bool Ignore { get; }
}
