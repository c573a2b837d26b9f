/*
 * Sends a push message from the service's world and waits until the phone's push device raises it,
 * with a PushLine between the two. The order matters: the login gives the player ID that the
 * message is addressed to, and the device token must be registered before anything is sent.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Desktop;

namespace Trailvex.Game.Tests;

public sealed class PushLineTests : IDisposable
{
    private readonly ServedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_message_of_the_service_reaches_the_phone()
    {
        PushMessage? received = null;
        Device.Push.MessageReceived += message => received = message;
        game.Host.Run(AuthenticationManagementController.Instance.LoginWithDeviceId());
        using var line = new PushLine((LocalPush)Device.Push, () => Task.FromResult(game.Service.Address), pause: TimeSpan.Zero);
        var isKnown = false;
        PlayFabClientAPI.AndroidDevicePushNotificationRegistration(
            new() { DeviceToken = game.Host.Run(Device.Push.GetTokenAsync()) },
            _ => isKnown = true,
            null!);
        // The registration is answered by a callback, so frames must pass until it has run.
        game.Host.StepUntil(() => isKnown);

        game.Service.World.Push.Send(
            AuthenticationManagementController.Instance.TitlePlayerId!,
            "Run with us",
            "Ben is waiting.",
            new MissionInvitationPushNotificationData(deepLinkId: null, "ABCDEF"));
        game.Host.StepUntil(() => received != null);

        Assert.Equal(("Run with us", "ABCDEF"), (received!.Title, received.Data["partyCode"]));
    }
}
