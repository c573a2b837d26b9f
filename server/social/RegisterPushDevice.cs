namespace Trailvex.Server;

[ClientOperation("AndroidDevicePushNotificationRegistration")]
internal sealed class RegisterPushDevice
    : ICloudFunction<AndroidDevicePushNotificationRegistrationRequest, AndroidDevicePushNotificationRegistrationResult>
{
    public FrameTask<AndroidDevicePushNotificationRegistrationResult> Run(Call call, AndroidDevicePushNotificationRegistrationRequest request)
    {
        if (string.IsNullOrEmpty(request.DeviceToken))
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid device token.");
        // One player a phone: the last one who logged in there.
        call.Sql.Execute("INSERT OR REPLACE INTO push_devices (token, player) VALUES ($1, $2)", Secrets.Hash(request.DeviceToken), call.Player.TitlePlayerId);
        return FrameTask<AndroidDevicePushNotificationRegistrationResult>.FromResult(new());
    }
}
