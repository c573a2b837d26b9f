/*
 * Loads a small node graph from JSON and checks how values, connections and load errors behave.
 * Load writes two number nodes, one adding node and the given connection lines to a content
 * folder, then reads the graph back through the store. Asking the adding node for Sum makes it
 * pull from its input ports, which in turn ask the connected number nodes.
 */
namespace Trailvex.Engine.Tests;

public class Signal;

public class NumberNode : Node
{
    public double Number;
    [Output]
    public float Value;

    /// <summary>
    /// The result is boxed as a float, so a port that asks for an int finds no int in it.
    /// </summary>
    public override object? GetValue(NodePort port) => (float)Number;
}

public class AddNode : Node
{
    [Input]
    public float A = 1;
    [Input]
    public int B = 2;
    [Input(AnyType = true)]
    public List<Signal> More = [];
    [Output]
    public float Sum;
    [Output]
    public Signal? Done;

    public int Connections;

    /// <summary>
    /// A falls back to its field when unconnected, while B is read from its port without that
    /// fallback. The dynamic ports are those made for the entries of More. Ports other than Sum
    /// give null.
    /// </summary>
    public override object? GetValue(NodePort port) => port.Name == nameof(Sum)
        ? (GetPort(nameof(A))!.IsConnected ? GetInputPort(nameof(A))!.GetInputValue<float>() : A) + GetInputPort(nameof(B))!.GetInputValue<int>()
            + Ports.Where(p => p.IsDynamic).Sum(p => p.GetInputValue<float>())
        : null;

    public override void OnCreateConnection(NodePort from, NodePort to) => Connections++;
    public override void OnRemoveConnection(NodePort port) => Connections--;
}

public class SumGraph : NodeGraph
{
    [NotAuthored]
    public int Validated;
    protected override void OnValidate() => Validated = Nodes.Count;
}

public sealed class NodeGraphTests : IDisposable
{
    private readonly ContentFolder content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void Values_are_asked_for_along_the_connections_of_the_file()
    {
        // Sum is 2 from A, 0 from B and 2 + 5 from the two More ports, which makes 9.
        var graph = Load("\"two.Value -> add.A\"", "\"two.Value -> add.More 0\"", "\"five.Value -> add.More 1\"", "\"five.Value -> add.B\"");
        var (two, add) = (graph.Nodes[0], (AddNode)graph.Nodes[2]);

        // B is an int port: it may be connected to a float, and reads nothing from it.
        Assert.Equal(9f, add.GetValue(add.GetOutputPort("Sum")!));
        Assert.Equal((2, 4, 3), (two.GetPort("Value")!.ConnectionCount, add.Connections, graph.Validated));
        Assert.Equal(["A", "B", "Sum", "Done", "More 0", "More 1"], add.Ports.Select(port => port.Name));
        Assert.Same(graph, add.Graph);

        // Without its connection A gives its field value 1, so Sum becomes 1 + 0 + 7 = 8.
        two.GetPort("Value")!.Disconnect(add.GetPort("A")!);
        Assert.Equal(8f, add.GetValue(add.GetOutputPort("Sum")!));
        Assert.Equal(3, add.Connections);
    }

    [Theory]
    [InlineData("two.Value -> add.C", "there is no input \"add.C\"")]
    [InlineData("two.Sum -> add.A", "there is no output \"two.Sum\"")]
    [InlineData("six.Value -> add.A", "there is no output \"six.Value\"")]
    [InlineData("add.Done -> add.A", "add.Done gives a Signal, but add.A takes a Single.")]
    [InlineData("two.Value to add.A", "is not written as \"node.Port -> node.Port\"")]
    public void A_broken_connection_is_a_load_error_with_its_line(string connection, string problem)
    {
        // The valid first connection puts the broken one at index 1.
        var error = Assert.Throws<AssetException>(() => Load("\"two.Value -> add.A\"", $"\"{connection}\""));
        Assert.Contains($"Graph.json:9: Connections[1]: ", error.Message);
        Assert.Contains(problem, error.Message);
    }

    private SumGraph Load(params string[] connections)
    {
        content.Add("Graph.json", $$"""
            {
              "$type": "SumGraph",
              "Nodes": [
                { "$type": "NumberNode", "Name": "two", "Number": 2 },
                { "$type": "NumberNode", "Name": "five", "Number": 5 },
                { "$type": "AddNode", "Name": "add" }
              ],
              "Connections": [{{string.Join(",\n", connections)}}]
            }
            """);
        return content.Store.Get<SumGraph>("Graph");
    }
}
