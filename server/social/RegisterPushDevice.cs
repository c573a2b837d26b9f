/*
 * Links a phone's push token to the caller, so that PushQueue can find the phones of a player. It
 * stores the token as a hash and then deletes the caller's links beyond AccountStore.MostDevices.
 */
namespace Trailvex.Server;

internal sealed class RegisterPushDevice()
    : PlayerFunction<AndroidDevicePushNotificationRegistrationRequest, AndroidDevicePushNotificationRegistrationResult>(
        "AndroidDevicePushNotificationRegistration")
{
    public override FrameTask<AndroidDevicePushNotificationRegistrationResult> Run(Call call, AndroidDevicePushNotificationRegistrationRequest request)
    {
        if (string.IsNullOrEmpty(request.DeviceToken))
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid device token.");
        // A phone belongs to one player: the last who logged in on it.
        var (token, player) = (Secrets.Hash(request.DeviceToken), call.Player.TitlePlayerId);
        call.Sql.Execute("INSERT OR REPLACE INTO push_devices (token, player, linked) VALUES ($1, $2, $3)", token, player, call.Now);
        // Sorts the new token first and then the latest links, and deletes what follows the first
        // MostDevices rows: with a limit of 3, the fourth and later. LIMIT -1 means no limit, and
        // SQLite accepts OFFSET only after a LIMIT.
        call.Sql.Execute(
            """
            DELETE FROM push_devices
            WHERE token IN (SELECT token FROM push_devices WHERE player = $1 ORDER BY token = $2 DESC, linked DESC LIMIT -1 OFFSET $3)
            """,
            player, token, AccountStore.MostDevices);
        return FrameTask<AndroidDevicePushNotificationRegistrationResult>.FromResult(new());
    }
}
