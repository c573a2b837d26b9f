/*
 * Compares an incoming pace with a configured threshold and routes the signal to one of two
 * outputs. Independently of signals, its value outputs give the comparison, the derived paces and
 * the settings behind them. Both paths read the input and PaceConfigurationController afresh, so
 * no result is kept between calls.
 */
namespace Trailvex.Client.Run;

/// <summary>Computes the fast and the slow pace for a pace, all in minutes per kilometre.</summary>
public class ComputePaceValueNode : LogicNode
{
    [Input, NotAuthored] public float InputValue;
    [Output, NotAuthored] public EmptyIO? NotUsingAltScalars;
    [Output, NotAuthored] public EmptyIO? IsUsingAltScalars;
    [Output, NotAuthored] public bool Result;
    [Output, NotAuthored] public float FastPace;
    [Output, NotAuthored] public float SlowPace;
    [Output, NotAuthored] public float FastScalarA;
    [Output, NotAuthored] public float SlowScalarA;
    [Output, NotAuthored] public float FastScalarB;
    [Output, NotAuthored] public float SlowScalarB;
    [Output, NotAuthored] public float SlowPaceFloor;
    [Output, NotAuthored] public float UseAValuesWhenLessThan;

    public override bool UsesStandardOutput => false;

    /// <summary>
    /// Without a connection the pace is 0; the InputValue field itself is not consulted.
    /// </summary>
    private PaceValue Pace => PaceValue.FromMinutesPerKilometer(NumberOr(nameof(InputValue), 0));

    public override void OnInputChanged()
    {
        // Read once, so that the test and the log line work with the same pace.
        var pace = Pace;
        var result = Evaluate(pace);
        Log.Info($"{nameof(OnInputChanged)} :  paceValue = {pace.TotalMinutesPerKilometer}min/km, IsUsingAltScalars = {!result}");
        // A pace below the threshold leaves through NotUsingAltScalars, which is why the log line
        // above negates the result.
        SendSignal(result ? nameof(NotUsingAltScalars) : nameof(IsUsingAltScalars));
    }

    /// <summary>Compares the pace as a number of minutes, not as a speed.</summary>
    public bool Evaluate(PaceValue paceValue)
    {
        var threshold = PaceConfigurationController.Instance.UseAValuesWhenLessThan;
        // Fewer minutes means faster. With a threshold of 6, a pace of 5.5 succeeds, while exactly
        // 6 does not.
        var success = paceValue.TotalMinutesPerKilometer < threshold;
        Log.Info(
            $"{nameof(Evaluate)}: paceValue = {paceValue.TotalMinutesPerKilometer}min/km, UseAValuesWhenLessThan = {threshold}min/km, success = {success}");
        return success;
    }

    protected override object? ValueOf(NodePort port)
    {
        var pace = Pace;
        var settings = PaceConfigurationController.Instance;
        // Computed whichever port is asked for, because the log line below prints both paces.
        var (fast, slow) = settings.GetFastAndSlowPaceValues(pace);
        Log.Info($"{nameof(GetValue)} :  paceValue = {pace.TotalMinutesPerKilometer}min/km, port.fieldName = {port.Name}, "
            + $"FastPace = {fast.TotalMinutesPerKilometer}min/km, SlowPace = {slow.TotalMinutesPerKilometer}min/km");
        switch (port.Name)
        {
            case nameof(Result):
                // Shares the test with OnInputChanged, so the value agrees with the route for the
                // same pace and threshold.
                return Evaluate(pace);
            case nameof(FastPace):
                return fast.TotalMinutesPerKilometer;
            case nameof(SlowPace):
                return slow.TotalMinutesPerKilometer;
            case nameof(FastScalarA):
                // From here on the settings are passed through as they are; the pace has no
                // influence on them.
                return settings.FastScalarA;
            case nameof(SlowScalarA):
                return settings.SlowScalarA;
            case nameof(FastScalarB):
                return settings.FastScalarB;
            case nameof(SlowScalarB):
                return settings.SlowScalarB;
            case nameof(SlowPaceFloor):
                return settings.SlowPaceFloor;
            case nameof(UseAValuesWhenLessThan):
                return settings.UseAValuesWhenLessThan;
            // Ports that carry only signals end up here, as they have no value to give.
            default:
                Log.Error($"Unexpected port.fieldName: {port.Name}");
                return null;
        }
    }
}
