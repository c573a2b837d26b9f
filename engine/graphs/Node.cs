namespace Trailvex.Engine;

public abstract class Node
{
    public string Name => throw new NotImplementedException();
    public NodeGraph Graph => throw new NotImplementedException();
}
