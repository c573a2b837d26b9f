/*
 * Declares the ports of a converter and calculates the value of whichever one is read. Each read
 * takes the pace from the node's input again, and the port's name selects the result.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>Splits a pace in minutes per kilometre into minutes and seconds per mile.</summary>
public class SecMinConverter : BaseValueConverter
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SecMinConverter));

    /// <summary>Gives the whole pace in the player's own unit; minutes and seconds stay those of a mile.</summary>
    public bool ConvertToPreferredDistance;

    /// <summary>
    /// GetValue looks ports up by these names, so a renamed port needs the same change there.
    /// </summary>
    public override IEnumerable<DynamicPort> CreateDynamicPorts() =>
        [new(typeof(float), "Value", true), new(typeof(float), "Seconds", false), new(typeof(float), "Minutes", false)];

    public override object? GetValue(JobNode node, NodePort port)
    {
        // An unconnected input counts as a pace of 0.
        var pace = PaceValue.FromMinutesPerKilometer(node.GetInputPort("Value") is { IsConnected: true } value ? value.GetInputFloat() : 0);
        var unit = PlayerController.Instance.PreferredMeasurement;
        // For example, 5 minutes per kilometre is about 8 minutes and 3 seconds per mile.
        var (minutes, seconds) = pace.MinutesAndSecondsPerMile;
        log.Info($"{nameof(GetValue)}: Graph = {node.Graph.Name} paceValue = {pace.TotalMinutesPerKilometer}min/km, port.fieldName = {port.Name}, "
            + $"ConvertToPreferredDistance = {ConvertToPreferredDistance}, PreferredMeasurement = {unit}, Minutes = {minutes}, Seconds = {seconds}");
        switch (port.Name)
        {
            case "Value":
                // Per mile only if the option is on and the player prefers miles; in the other
                // cases per kilometre.
                return ConvertToPreferredDistance && unit == Units.Miles ? pace.TotalMinutesPerMile : pace.TotalMinutesPerKilometer;
            case "Seconds":
                // The cast matches the float type declared for the port.
                return (float)seconds;
            case "Minutes":
                return (float)minutes;
            default:
                log.Warn($"Unsupported port field name {port.Name}");
                return null;
        }
    }
}
