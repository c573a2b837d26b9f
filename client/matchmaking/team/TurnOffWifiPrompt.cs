using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

/// <summary>Advises a player on Wi-Fi to turn it off, the first time that the owning screen appears after a start.</summary>
/// <param name="owner">The object of the screen's controller.</param>
public class TurnOffWifiPrompt(SceneObject owner)
{
    /// <summary>In hours.</summary>
    internal double turnOffWifiPopupFrequency = 1;

    private readonly PanelPusher turnOffWifiPanelPusher = owner.AddPusher(StackName.Main, MatchmakingPanels.TurnOffWifi);

    /// <summary>Local time of the last check; <see cref="DateTime.MaxValue"/> before the first.</summary>
    private DateTime lastWifiNotification = DateTime.MaxValue;

    public async FrameTask CheckAndPushTurnOffWifi()
    {
        var now = Time.Now.LocalDateTime;
        if (lastWifiNotification < now.AddHours(turnOffWifiPopupFrequency))
            return;

        lastWifiNotification = now;
        if (Device.Network.Reachability == Reachability.Local)
            await turnOffWifiPanelPusher.PushAsync();
    }
}
