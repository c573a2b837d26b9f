/*
 * Sends too much of something, be it text, parties, devices or players, and checks what the
 * service refuses, drops or keeps. Oversized text is refused with an error code, whereas surplus
 * parties and devices give way to newer ones. Most tests act as a client and then look at the
 * answer or the database; the memory test reads the counts in the world itself and so starts its
 * own service.
 */
namespace Trailvex.Server.Tests;

/// <summary>The service bounds what a client can make it store or send.</summary>
public sealed class LimitTests(ServiceTest.Shared shared) : RoomTest(shared)
{
    /// <summary>
    /// Also the source of shorter texts: the action test takes its first 36 characters for the
    /// accepted case.
    /// </summary>
    private static readonly string endless = new('x', 200_000);

    [Fact]
    public async Task An_oversized_nickname_is_rejected()
    {
        var eve = await Service.NewPlayer();

        // Each nickname has one oversized part beside a normal one, so a check that covers just
        // one of the two parts fails.
        foreach (var nickname in new Nickname[] { new(endless, "Quick"), new("Fox", endless) })
            Assert.Equal(
                PlayFabErrorCode.InvalidParams,
                await eve.CodeOf("JoinMatch", new JoinMatchRequest { RunType = ScheduledRunType.BATTLE, Nickname = nickname }));
    }

    [Theory]
    [InlineData(36, PlayFabErrorCode.Success)]
    [InlineData(200_000, PlayFabErrorCode.InvalidParams)]
    public async Task An_action_stores_no_oversized_text(int length, PlayFabErrorCode code)
    {
        var eve = await Service.NewPlayer();
        var request = new ExecuteGameEventCustomActionRequest { GameEventId = Content<GameEvent>("Pulses").Id, CustomActionId = "RecordBonusPulse" };
        request.StringValues["ObstacleId"] = endless[..length];

        Assert.Equal(code, await eve.CodeOf("ExecuteCustomActionOnGameEvent", request));
    }

    [Fact]
    public async Task A_new_party_ends_the_founders_earlier_one_unless_somebody_is_in_it()
    {
        var ada = await Service.NewPlayer();
        var entered = await Start();
        using var connection = await TestConnection.Open(Service, ada, entered);
        // Waits until the party has answered, so that Ada is known to be in it before the next
        // parties start.
        await connection.Get<PartyDetail>();

        // The two starts run one after the other, from left to right. The second one therefore
        // finds an earlier party with nobody in it and ends that.
        var (unused, newest) = (await Start(), await Start());

        Assert.Equal((true, false, true), (await Exists(entered), await Exists(unused), await Exists(newest)));

        async Task<string> Start() => (await ada.Call<PartyDetailsResponse>("StartNewParty", new StartNewPartyRequest())).PartyCode!;
        async Task<bool> Exists(string code) =>
            await ada.CodeOf("GetPartyDetails", new GetPartyDetailsRequest { PartyCode = code }) == PlayFabErrorCode.Success;
    }

    [Fact]
    public async Task The_oldest_devices_make_room_for_new_ones()
    {
        var ada = await Service.NewPlayer();
        // Must be more than AccountStore.MostDevices. Otherwise TakeLast returns the whole list
        // and the test no longer shows that anything is dropped.
        var phones = Enumerable.Range(0, 15).Select(_ => TestPlayer.NewDevice()).ToList();

        foreach (var phone in phones)
        {
            // Gives each device its own time of linking. With equal times the order of the rows in
            // Stored would be left open.
            Clock.Advance(TimeSpan.FromSeconds(1));
            await ada.Operate<LinkAndroidDeviceIDResult>("LinkAndroidDeviceID", new LinkAndroidDeviceIDRequest { AndroidDeviceId = phone });
            await PushTests.Register(ada, phone);
        }

        var newest = phones.TakeLast(AccountStore.MostDevices).ToList();
        Assert.Equal(newest.Select(phone => AccountStore.HashDevice(DeviceLogin.Android, phone)), Stored("device FROM devices"));
        Assert.Equal(newest.Select(Secrets.Hash), Stored("token FROM push_devices"));

        List<string> Stored(string what) =>
            Service.World.Database.Read(sql => sql.Query($"SELECT {what} WHERE player = $1 ORDER BY linked", row => row.GetString(0), ada.Id));
    }

    [Fact]
    public async Task Players_who_have_left_leave_the_memory_and_can_come_back()
    {
        // The counts below are exact, so players of other tests must not be in the same memory.
        await using var service = await TestService.Start();
        var world = service.World;
        var players = await Task.WhenAll(Enumerable.Range(0, 5).Select(_ => service.NewPlayer()));
        foreach (var player in players)
        {
            await PushTests.Register(player, player.Device);
            Push(player);
        }

        // After 25 hours one of the five logs in and gets a message, and that one alone is still
        // counted in both places.
        service.Clock.Advance(TimeSpan.FromHours(25));
        await players[0].LogIn();
        Push(players[0]);
        Assert.Equal((1, 1), (world.Players.CountInMemory, world.Push.CountInMemory));

        // This player was no longer in memory, so the call succeeds only if the state can be
        // loaded again.
        await players[1].LogIn();
        Assert.Equal(PlayFabErrorCode.Success, await players[1].CodeOf("GetQuestLines"));

        void Push(TestPlayer player) => world.Push.Send(player.Id, "Hello", "", new FriendRequestPushNotificationData(deepLinkId: null, player.Id, "Ada"));
    }
}
