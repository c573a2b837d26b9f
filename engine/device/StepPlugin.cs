/*
 * Connects step-tracking calls to the phone's StepSensor. Step counts don't come back as return
 * values: the sensor sends them as text to the registered listener.
 */
namespace Trailvex.Engine;

internal sealed class StepPlugin(StepSensor sensor) : NativePlugin
{
    public const string ClassName = "com.raduruvuvava.steptracking.StepCounterPlugin";

    public override object? Call(string method, object?[] args)
    {
        switch (method)
        {
            case "getInstance":
                return new NativeObject(this);
            case "startListening":
                // The arguments name the object and its method that receive the counts; they
                // replace any earlier listener.
                sensor.Listen((string)args[0]!, (string)args[1]!);
                break;
            case "stopListening":
                sensor.StopListening();
                break;
            default:
                throw Missing(method);
        }
        return null;
    }
}
