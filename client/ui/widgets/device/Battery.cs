namespace Trailvex.Client.UI;

/// <summary>Shows the phone's battery level as a bar's length and colour.</summary>
public class Battery : Component
{
    internal Image batteryFillReference = null!;
    internal Gradient colorGradient = new([new(0, new(1, 0, 0)), new(0.4f, new(1, 0.7f, 0)), new(0.6f, new(1, 1, 0)), new(1, new(0, 1, 0))]);
    internal float updateIntervalSeconds = 60;

    /// <summary>Reads the battery level. An unknown level is shown as empty.</summary>
    public void UpdateBatteryIcon()
    {
        var level = Device.Phone.BatteryLevel;
        (batteryFillReference.FillAmount, batteryFillReference.Color) = (level, colorGradient.Evaluate(level));
    }

    public FrameTask WaitAndCheckBatteryLevel(float waitSeconds, CancellationToken token) => WaitAndCheckBatteryLevel(waitSeconds, checkNow: false, token);

    /// <summary>Updates the icon after <paramref name="waitSeconds"/>, then every <see cref="updateIntervalSeconds"/> until cancelled.</summary>
    public async FrameTask WaitAndCheckBatteryLevel(float waitSeconds, bool checkNow, CancellationToken token)
    {
        if (checkNow)
            UpdateBatteryIcon();
        for (var wait = waitSeconds; ; wait = updateIntervalSeconds)
        {
            await FrameTask.Delay(TimeSpan.FromSeconds(wait), token: token);
            UpdateBatteryIcon();
        }
    }

    protected override void OnEnable() => StartRoutine(token => WaitAndCheckBatteryLevel(updateIntervalSeconds, checkNow: true, token));
}
