/*
 * Checks which push messages a phone gets, by registering a device token for a player and then
 * fetching from /push with the same token. A fetch stays open until a message arrives or the
 * service gives up waiting and answers NoContent, so the tests move the clock while it is pending.
 * PartyTests uses Register and the static Fetch as well.
 */
using System.Net;

namespace Trailvex.Server.Tests;

public sealed class PushTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    private static readonly HttpClient http = new();

    [Fact]
    public async Task A_message_reaches_the_phone_on_which_the_player_logged_in_last()
    {
        var (ada, ben) = (await Service.NewPlayer(), await Service.NewPlayer());
        await Register(ben, "ben's phone");
        // Fetched before the request is sent, so the message can answer a call that is already
        // waiting.
        var waiting = Fetch("ben's phone");

        await ada.Call<PlayerRelationshipResponse>("SendFriendshipRequest", new PlayerRelationshipRequest { TargetTitlePlayerId = ben.Id });

        var answer = await waiting;
        Assert.Contains(ada.Id, await answer.Content.ReadAsStringAsync());

        await Register(ada, "ben's phone");
        // The denial clears the way for a second request to ben, which must not reach the phone
        // now that ada is registered on it.
        await ben.Call<PlayerRelationshipResponse>("DenyFriendshipRequest", new PlayerRelationshipRequest { TargetTitlePlayerId = ada.Id });
        await ada.Call<PlayerRelationshipResponse>("SendFriendshipRequest", new PlayerRelationshipRequest { TargetTitlePlayerId = ben.Id });
        waiting = Fetch("ben's phone");
        // One step could come before the service has begun to wait, so the clock moves on until
        // the answer is there.
        while (!waiting.IsCompleted)
        {
            Clock.Advance(TimeSpan.FromSeconds(25));
            await Task.Yield();
        }
        Assert.Equal(HttpStatusCode.NoContent, (await waiting).StatusCode);
        // An unknown token is told apart from a known phone without messages.
        Assert.Equal(HttpStatusCode.NotFound, (await Fetch("nobody's phone")).StatusCode);
    }

    [Fact]
    public async Task A_friend_request_that_is_cancelled_and_sent_again_is_one_message()
    {
        var (ada, ben) = (await Service.NewPlayer(), await Service.NewPlayer());
        await Register(ben, "ben's other phone");
        foreach (var function in new[] { "SendFriendshipRequest", "CancelFriendshipRequest", "SendFriendshipRequest" })
            await ada.Call<PlayerRelationshipResponse>(function, new PlayerRelationshipRequest { TargetTitlePlayerId = ben.Id });
        Assert.Equal(HttpStatusCode.OK, (await Fetch("ben's other phone")).StatusCode);

        // Nothing may be left over from the cancelled request, so this fetch has to run out empty.
        var second = Fetch("ben's other phone");
        while (!second.IsCompleted)
        {
            Clock.Advance(TimeSpan.FromSeconds(25));
            await Task.Yield();
        }
        Assert.Equal(HttpStatusCode.NoContent, (await second).StatusCode);
    }

    internal static Task Register(TestPlayer player, string phone) => player.Operate<AndroidDevicePushNotificationRegistrationResult>(
        "AndroidDevicePushNotificationRegistration", new AndroidDevicePushNotificationRegistrationRequest { DeviceToken = phone });

    private Task<HttpResponseMessage> Fetch(string phone) => Fetch(Service.Address, phone);

    internal static Task<HttpResponseMessage> Fetch(Uri service, string phone) =>
        http.SendAsync(new HttpRequestMessage(HttpMethod.Get, new Uri(service, "/push")) { Headers = { { "X-Device-Token", phone } } });
}
