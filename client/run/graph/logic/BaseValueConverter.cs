namespace Trailvex.Client.Run;

/// <summary>What a <see cref="ValueConverterNode"/> takes and gives.</summary>
public abstract class BaseValueConverter : Asset
{
    public abstract IEnumerable<DynamicPort> CreateDynamicPorts();
    public abstract object? GetValue(JobNode node, NodePort port);

    public record DynamicPort(Type Type, string Name, bool IsInputPort);
}
