/*
 * Goes through what a client needs when a player starts the game: logging in with a device, the
 * first calls, settings and user data. Call runs the game's own functions and returns their
 * result, Operate sends a PlayFab operation and returns the answer with its code, and CodeOf
 * yields just the code. The tests share one running service, so each makes new players to keep
 * clear of the others.
 */
namespace Trailvex.Server.Tests;

public sealed class StartTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    [Fact]
    public async Task A_new_phone_brings_a_new_player_and_the_same_phone_the_same_one()
    {
        var ada = await Service.NewPlayer();

        // Both parts are asked for because the loadout names its gear only by instance id, which
        // is then looked up among the items of the assets.
        var profile = await ada.Call<LookupPlayerProfileResponse>(
            "LookupPlayerProfile",
            new LookupPlayerProfileRequest { IncludeAssets = true, IncludeRoleAndLoadout = true });
        Assert.Equal((null, 1), (profile.DisplayName, profile.PlayerLevel));
        Assert.Equal(
            "Gale Cleats",
            profile.Assets!.InventoryItems!.Single(item => item.InstanceId == profile.RoleAndLoadout!.GearItemInstanceId).Item!.DisplayName);
        // A currency the player has none of is listed too, with 0.
        Assert.Equal([("CN", 200), ("MD", 0)], profile.Assets.Wallet!.Select(money => (money.Currency!.CurrencyCode!, money.Quantity)));

        var again = await TestPlayer.LogIn(Service, ada.Device);
        Assert.Equal(ada.Id, again.Id);
        // The second login has replaced the ticket that ada still holds.
        Assert.Equal(PlayFabErrorCode.InvalidSessionTicket, await ada.CodeOf("GetPlayerRoleAndLoadout"));
    }

    /// <summary>A single failing call would keep the player from starting the game.</summary>
    [Fact]
    public async Task Every_call_of_the_start_has_an_answer()
    {
        var ada = await Service.NewPlayer();

        // Has to come first, since the profile calls further down expect this name. The spaces
        // around it are cut off.
        Assert.Equal(
            "Ada",
            (await ada.Operate<UpdateUserTitleDisplayNameResult>(
                "UpdateUserTitleDisplayName",
                new UpdateUserTitleDisplayNameRequest { DisplayName = " Ada " })).Result!.DisplayName);
        // The device already belongs to this player, and linking it once more must still succeed.
        Assert.Equal(
            PlayFabErrorCode.Success,
            (await ada.Operate<LinkAndroidDeviceIDResult>(
                "LinkAndroidDeviceID",
                new LinkAndroidDeviceIDRequest { AndroidDeviceId = ada.Device, ForceLink = true })).Code);
        Assert.NotNull((await ada.Call<ReleaseVersionResponse>("CurrentServerVersion")).Version);
        // Without any data the client gets an empty dictionary, not null.
        Assert.Empty((await ada.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest())).Result!.Data!);
        Assert.NotNull((await ada.Call<GetPlayerRoleAndLoadoutResponse>("GetPlayerRoleAndLoadout")).GearId);
        Assert.Equal(6, (await ada.Operate<GetAdPlacementsResult>("GetAdPlacements", new GetAdPlacementsRequest())).Result!.AdPlacements!.Count);
        // At least one event has to be visible in the list.
        Assert.Contains(
            (await ada.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest())).GameEvents,
            gameEvent => gameEvent.Content!.ShouldDisplayOnEventsList(ApplicationEnvironment.Nonprod));
        // At least one area has to be open to a player of level 1, or a new player would have
        // nowhere to go.
        Assert.Contains(
            (await ada.Call<MissionAreaSchedule>("ListCurrentMissionAreas")).CurrentMissionAreas!,
            entry => entry.MissionArea!.RequiredPlayerLevel == 1);
        Assert.Equal("First Light", Assert.Single((await ada.Call<GetQuestLinesResponse>("GetQuestLines")).QuestLines).Content!.Title);
        // A match that nobody has played gives zero rewards and not an error.
        Assert.Equal(
            0,
            (await ada.Call<GetRunRewardsResponse>("GetRunRewardsForMatchId", new GetRunRewardsRequest { MatchId = Guid.NewGuid().ToString() })).RewardsCount);
        Assert.IsType<MapSpawnPlatformNodeDetail>(
            (await ada.Call<GetCurrentSingleplayerMapResponse>(
                "GetCurrentSingleplayerMap",
                new GetCurrentSingleplayerMapRequest())).MapDetail!.Player!.CurrentMapElement);
        Assert.Equal(
            "Ada",
            (await ada.Operate<GetPlayerProfileResult>("GetPlayerProfile", new GetPlayerProfileRequest
            {
                ProfileConstraints = new() { ShowDisplayName = true, ShowContactEmailAddresses = true, ShowTags = true },
            })).Result!.PlayerProfile!.DisplayName);
        Assert.Equal(
            "Ada",
            (await ada.Call<LookupPlayerProfileResponse>(
                "LookupPlayerProfile",
                new LookupPlayerProfileRequest { IncludeSettings = true, IncludeBasicStatistics = true })).DisplayName);
        Assert.Equal(
            PlayFabErrorCode.Success,
            (await ada.Operate<WriteEventsResponse>(
                "WriteEvents",
                new WriteEventsRequest { Events = [new() { Name = "report_active_status" }] },
                "events")).Code);
    }

    [Fact]
    public async Task Two_services_never_share_their_data()
    {
        // The shared service is running on this folder, so a second start with the same options
        // has to fail, with a message that names the folder.
        var refusal = await Assert.ThrowsAsync<IOException>(() => GameService.StartAsync(Service.Options));

        Assert.Contains(Service.Options.DataFolder, refusal.Message);
    }

    [Fact]
    public async Task Settings_and_user_data_are_kept()
    {
        var ada = await Service.NewPlayer();

        await ada.Call<PlayerProfileSettingsDetail>(
            "UpdatePlayerSettings",
            new UpdatePlayerProfileSettingsRequest { BaselinePaceKmh = 9.5f, FastPaceKmh = 12 });
        // Sends a single field. Those left out keep their stored values, so the paces of the first
        // update must still be in the answer.
        var settings = await ada.Call<PlayerProfileSettingsDetail>(
            "UpdatePlayerSettings",
            new UpdatePlayerProfileSettingsRequest { NumRunsSincePaceCalibration = 3 });
        await ada.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = new() { ["a"] = "1", ["b"] = "2" } });
        // Overwrites one key and removes the other in a single request.
        await ada.Operate<UpdateUserDataResult>(
            "UpdateUserData",
            new UpdateUserDataRequest { Data = new() { ["a"] = "3" }, KeysToRemove = ["b"], Permission = UserDataPermission.Public });

        Assert.Equal((9.5f, 12f, 3), (settings.BaselinePaceKmh, settings.FastPaceKmh, settings.NumRunsSincePaceCalibration));
        // A pace of 46 is out of range and is refused as a whole.
        Assert.Equal(PlayFabErrorCode.InvalidParams, await ada.CodeOf("UpdatePlayerSettings", new UpdatePlayerProfileSettingsRequest { FastPaceKmh = 46 }));
        var data = (await ada.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest())).Result!;
        Assert.Equal([("a", "3")], data.Data!.Select(entry => (entry.Key, entry.Value.Value!)));
        // The version counts updates, not keys: two requests have been made.
        Assert.Equal(2u, data.DataVersion);

        var eve = await Service.NewPlayer();
        // Eve can read the entry because the last update made it public.
        Assert.Equal("3", (await eve.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest { PlayFabId = ada.AccountId })).Result!.Data!["a"].Value);
        // Names no permission, so the key becomes private again. Eve then gets an empty result,
        // not an error.
        await ada.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = new() { ["a"] = "4" } });
        Assert.Empty((await eve.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest { PlayFabId = ada.AccountId })).Result!.Data!);
    }
}
