/*
 * Turns account, permission, notification and daily reward actions into analytics events. Simple
 * actions only hand a fixed name to DebugAndSend or InfoAndSend, while those with data write a log
 * line and build a payload for LogEvent or Send. The cross promotion pair takes another path
 * through FlushWithoutEvent. The methods return nothing, so a caller never learns whether an event
 * reached the backend.
 */
using System.Globalization;

namespace Trailvex.Client.Services;

// The events of the account, permissions, notifications and daily rewards.
public partial class ClientAnalyticsController
{
    /// <summary>
    /// Used for readable log text; the payloads carry the numeric PlatformCode instead. A code that
    /// isn't listed becomes "Other".
    /// </summary>
    private static string PlatformName => Device.App.PlatformCode switch
    {
        0 => "Mac",
        7 => "Windows",
        8 => "iOS",
        11 => "Android",
        16 => "Linux",
        _ => "Other",
    };

    public void LinkWalletStarted() => DebugAndSend("player_link_wallet_start", flushDevice: true);
    public void LinkWalletSuccess() => DebugAndSend("player_link_wallet_success", flushDevice: true);
    public void LinkWalletError() => DebugAndSend("player_link_wallet_error", flushDevice: true);
    public void SubmitBug() => DebugAndSend("player_submit_bug", flushDevice: true);

    /// <summary>
    /// The method's own name is what gets recorded here and in TappedCrossPromo, so renaming either
    /// changes the data.
    /// </summary>
    public void SawCrossPromo() => FlushWithoutEvent(nameof(SawCrossPromo));
    public void TappedCrossPromo() => FlushWithoutEvent(nameof(TappedCrossPromo));

    public void AcceptLocationPermissions() => DebugAndSend("player_accept_location_permissions");
    public void AcceptStepTrackingPermissions() => DebugAndSend("player_accept_locomotion_permissions");
    public void DontShowAgainStepTrackingPermissions() => InfoAndSend("player_dont_show_again_locomotion_permissions");
    public void ClosedWithCancelStepTrackingPermissions() => InfoAndSend("player_closed_locomotion_permissions_with_cancel");
    public void AcceptPushNotificationsPermissions() => DebugAndSend("player_accept_notification_permissions");

    public void LocalNotificationScheduled(PendingNotification notification)
    {
        // A notification without a delivery time leaves no log line and no event.
        if (notification.Notification is not { DeliveryTime: { } localTime, Id: var id })
            return;

        // The offset is the one in force at the delivery time, not now, so a clock change in
        // between is counted. At two hours ahead of UTC, 14:30 becomes 12:30. A time of
        // unspecified kind is taken as local.
        var utc = localTime.Kind == DateTimeKind.Utc ? localTime : localTime - Time.Zone.GetUtcOffset(localTime);
        // The quoted Z is plain text and converts nothing, so the value must already be UTC. The
        // invariant culture keeps the device's calendar and separators out of the payload.
        var deliveryTime = utc.ToString("yyyy-MM-dd'T'HH:mm:ss.fff'Z'", CultureInfo.InvariantCulture);
        log.Info($"{nameof(LocalNotificationScheduled)}: scheduled notification platform {PlatformName}, Id: {id}, Scheduled: {deliveryTime}");
        LogEvent("player_notification_scheduled", () => new()
        {
            ["Notification"] = id,
            ["Platform"] = Device.App.PlatformCode,
            ["ScheduledDeliveryTime"] = deliveryTime,
        });
    }

    public void LocalNotificationTapped(IGameNotification notification)
    {
        log.Info($"{nameof(LocalNotificationTapped)}: tapped notification Id: {notification.Id}");
        LogEvent("player_notification_tapped", () => new() { ["Notification"] = notification.Id, ["Platform"] = Device.App.PlatformCode });
    }

    /// <param name="numClaim">The consecutive days that the claimed reward needs.</param>
    public void DailyRewardClaimed(int numClaim)
    {
        log.Debug($"{nameof(DailyRewardClaimed)}: numClaim: {numClaim}");
        LogEvent("player_daily_reward_claimed", () => new() { ["ConsecutiveClaimed"] = numClaim });
    }

    public void ConsecutiveDailyLogin(int numLogins)
    {
        log.Debug($"{nameof(ConsecutiveDailyLogin)}: numLogins: {numLogins}");
        Send("player_daily_consecutive_login", new() { ["ConsecutiveLogins"] = numLogins });
    }

    /// <summary>
    /// Records the operation by name, then starts a push of whatever is already waiting in the
    /// queue.
    /// </summary>
    private void FlushWithoutEvent(string operation)
    {
        log.Debug(operation);
        RecordCustomEventWithNoParameters(operation);
        Flush();
    }
}
