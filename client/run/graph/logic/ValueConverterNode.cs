/*
 * Lets a converter asset define a node's ports and compute their values. Init asks Converter for
 * its port list, and ValueOf hands the reading of a port back to it.
 */
namespace Trailvex.Client.Run;

/// <summary>Outputs the values that its <see cref="BaseValueConverter"/> computes from its inputs.</summary>
public class ValueConverterNode : LogicNode
{
    public BaseValueConverter? Converter;

    public override bool UsesStandardOutput => true;

    public override void OnInputChanged() => SendSignal(nameof(Output));

    protected override void Init()
    {
        // Adds just the ports that are missing by name, so a repeated Init creates no duplicates;
        // no converter means no ports.
        foreach (var port in Converter?.CreateDynamicPorts() ?? [])
            if (GetPort(port.Name) == null)
                AddDynamicPort(port.Name, port.Type, port.IsInputPort ? PortDirection.Input : PortDirection.Output);
    }

    protected override object? ValueOf(NodePort port) => Converter.Exists() ? Converter.GetValue(this, port) : base.ValueOf(port);
}
