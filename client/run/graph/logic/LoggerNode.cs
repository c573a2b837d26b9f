/*
 * Fills a message with the values at its numbered ports, logs it, and passes the signal on.
 * Initialize must run first, since it counts those ports.
 */
using System.Globalization;

namespace Trailvex.Client.Run;

/// <summary>Writes a line to the log.</summary>
public class LoggerNode : LogicNode
{
    /// <summary>May hold places for <see cref="LogParams"/>: <c>{0}</c>, <c>{1}</c>.</summary>
    public string Message = "";

    [Input(AnyType = true), NotAuthored] public List<Anything> LogParams = [];

    private int dynamicPorts;

    public override bool UsesStandardOutput => true;

    public override void Initialize()
    {
        base.Initialize();
        dynamicPorts = Ports.Count(port => port.IsDynamic);
    }

    public override void OnInputChanged()
    {
        try
        {
            // Evaluated lazily by the spread below, still inside the try. Two ports are read as
            // "LogParams 0" and "LogParams 1".
            var values = Enumerable.Range(0, dynamicPorts).Select(i => GetInputPort($"{nameof(LogParams)} {i}")!.GetInputValue());
            // Without ports the message skips formatting, so braces in it are harmless.
            Log.Info(dynamicPorts > 0 ? string.Format(CultureInfo.InvariantCulture, Message, [.. values]) : Message);
        }
        catch (Exception e)
        {
            Log.Error($"Failed to format logger node!\nhasDynamicPorts: {dynamicPorts > 0}\n{nameof(dynamicPorts)}: {dynamicPorts}", e);
        }
        // Outside the try, so a formatting error doesn't stop the graph.
        SendSignal(nameof(Output));
    }

    protected override object? ValueOf(NodePort port) => null;
}
