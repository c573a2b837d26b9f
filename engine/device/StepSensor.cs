using System.Globalization;

namespace Trailvex.Engine;

/// <summary>The simulated step counter: reports all steps that it has counted whenever their number changes. While it is off it counts none.</summary>
internal sealed class StepSensor(SimulatedPhone phone)
{
    private const double MetersPerStep = 0.762;

    private (string Object, string Method)? listener;
    private double countedMeters;
    private int told;

    public void Listen(string objectName, string method) => listener = (objectName, method);
    public void StopListening() => listener = null;

    public void Advance(double meters)
    {
        if (phone.MotionEnabled)
            countedMeters += meters;
        if (listener is not { } to)
            return;
        var count = (int)(countedMeters / MetersPerStep);
        if (count == told)
            return;
        told = count;
        SceneObject.SendText(to.Object, to.Method, count.ToString(CultureInfo.InvariantCulture));
    }
}
