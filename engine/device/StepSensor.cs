using System.Globalization;

namespace Trailvex.Engine;

/// <summary>The simulated step counter: reports the total since the phone was switched on whenever it changes.</summary>
internal sealed class StepSensor(SimulatedPhone phone)
{
    private const double MetersPerStep = 0.762;

    private (string Object, string Method)? listener;
    private int told;

    public void Listen(string objectName, string method) => listener = (objectName, method);
    public void StopListening() => listener = null;

    public void Tell()
    {
        if (listener is not { } to || !phone.MotionEnabled)
            return;
        var count = (int)(phone.Distance / MetersPerStep);
        if (count == told)
            return;
        told = count;
        SceneObject.SendText(to.Object, to.Method, count.ToString(CultureInfo.InvariantCulture));
    }
}
