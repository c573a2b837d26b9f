namespace Trailvex.Client.Run;

/// <summary>Defines the ports and the conversion of a <see cref="ValueConverterNode"/>.</summary>
public abstract class BaseValueConverter : Asset
{
    public abstract IEnumerable<DynamicPort> CreateDynamicPorts();
    public abstract object? GetValue(JobNode node, NodePort port);

    public record DynamicPort(Type Type, string Name, bool IsInputPort);
}
