using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows how full the phone's battery is, by length and by colour.</summary>
public class Battery : Component
{
    internal Image batteryFillReference = null!;
    internal Gradient colorGradient = new([new(0, new(1, 0, 0)), new(0.4f, new(1, 0.7f, 0)), new(0.6f, new(1, 1, 0)), new(1, new(0, 1, 0))]);
    internal float updateIntervalSeconds = 60;

    /// <summary>A phone that can't tell counts as empty.</summary>
    public void UpdateBatteryIcon()
    {
        var level = Device.Phone.BatteryLevel;
        (batteryFillReference.FillAmount, batteryFillReference.Color) = (level, colorGradient.Evaluate(level));
    }

    protected override void OnEnable() => StartRoutine(async token =>
    {
        while (true)
        {
            UpdateBatteryIcon();
            await FrameTask.Delay(TimeSpan.FromSeconds(updateIntervalSeconds), token: token);
        }
    });
}
