namespace Trailvex.Engine;

public abstract class NodeGraph : Asset
{
    public IReadOnlyList<Node> Nodes => throw new NotImplementedException();
    protected virtual void OnValidate() { }
}
