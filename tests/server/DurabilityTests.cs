/*
 * Checks what outlives the end of a service or a failure of its database. Two tests run the
 * service as a separate process on a temporary folder, to kill it in the middle of writing or to
 * end it with a signal. The other two use an in-process TestService, for a restart after a match
 * and for a database that refuses writes for a while. What the client was told is compared with
 * what can be read afterwards.
 */
using System.Net;

namespace Trailvex.Server.Tests;

public sealed class DurabilityTests
{
    /// <summary>Each client keeps writing a rising counter while the service is killed.</summary>
    [Fact]
    public async Task Whatever_was_acknowledged_survives_a_killed_service()
    {
        var folder = Directory.CreateTempSubdirectory("trailvex-killed-").FullName;
        var devices = Enumerable.Range(0, 20).Select(_ => TestPlayer.NewDevice()).ToArray();
        var acknowledged = new int[devices.Length];
        using (var victim = await ServiceProcess.Start(folder))
        {
            var clients = await Task.WhenAll(devices.Select(device => TestPlayer.LogIn(victim.Address, device)));
            var writing = clients.Select((client, i) => Task.Run(async () =>
            {
                // The loop has no exit of its own. It ends when a call throws because the service
                // is gone.
                for (var number = 1; ; number++)
                {
                    await client.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = new() { ["number"] = number.ToString() } });
                    // Set only after the answer has arrived, so it is the lowest number that must
                    // be found after the restart. Each task writes only its own slot.
                    acknowledged[i] = number;
                }
            })).ToArray();
            // Waits for 200 acknowledged writes over the twenty devices together, about ten each,
            // so that the kill hits a service under load.
            while (acknowledged.Sum() < 200)
                await Task.Yield();
            victim.Kill();
            // The empty continuation swallows the writers' exceptions, which are expected here.
            // Waiting for it also makes sure that no slot changes any more before the comparison.
            await Task.WhenAll(writing).ContinueWith(_ => { });
        }

        using var service = await ServiceProcess.Start(folder);
        for (var i = 0; i < devices.Length; i++)
        {
            var client = await TestPlayer.LogIn(service.Address, devices[i]);
            var data = (await client.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest())).Result!.Data!;
            // After an acknowledged 17, both 17 and 18 are right: write 18 may have been stored
            // although its answer was lost. A missing entry counts as 0 and passes only if nothing
            // was acknowledged.
            Assert.InRange(int.Parse(data.GetValueOrDefault("number")?.Value ?? "0"), acknowledged[i], acknowledged[i] + 1);
        }
        service.Kill();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("TERM")]
    [InlineData("HUP")] // the terminal has been closed
    public async Task A_signal_to_end_lets_the_service_finish_its_work(string signal)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows has no such signals.");
        Assert.SkipWhen(signal == "HUP" && ServiceProcess.IgnoresHangUp, "The tests run under nohup, and so does the service.");
        var folder = Directory.CreateTempSubdirectory("trailvex-ended-").FullName;
        using var service = await ServiceProcess.Start(folder);

        Assert.Equal(0, service.EndBy(signal));

        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task No_rejoin_is_offered_for_a_match_that_ended_with_its_service()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        await ada.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest
        {
            Data = new() { ["LastMatchID"] = "match", ["LastMatchEstimatedEndTimestamp"] = "20260504120000" },
        });

        await service.Restart();

        ada = await TestPlayer.LogIn(service, ada.Device);
        // The end timestamp must be gone after the restart while the match id stays.
        Assert.Equal(["LastMatchID"], (await ada.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest())).Result!.Data!.Keys);
    }

    [Fact]
    public async Task While_the_database_can_not_be_written_reading_goes_on_and_nothing_is_lost()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        using var runner = await service.World.Players.Follow(ada.Id);
        Sql writer;
        using (var transaction = service.World.Database.BeginWrite())
            writer = transaction.Sql;
        writer.Run("PRAGMA query_only = 1");

        service.Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.NotNull((await ada.Call<GetPlayerRoleAndLoadoutResponse>("GetPlayerRoleAndLoadout")).GearId);

        // Deliberately not awaited here: the reward is given while writing is impossible and can
        // be awaited only after the database accepts writes again.
        var reward = runner.RewardPlayerExp(10, "");
        service.Clock.Advance(TimeSpan.FromSeconds(5));
        Assert.Equal(
            PlayFabErrorCode.ServiceUnavailable,
            (await ada.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = new() { ["a"] = "1" } })).Code);
        // The failure shows in two forms: as an error code in the answer to the call above, and as
        // an HTTP status for this one.
        Assert.Equal(
            HttpStatusCode.ServiceUnavailable,
            await ada.StatusOf("UpdatePlayerSettings", new UpdatePlayerProfileSettingsRequest { NumRunsSincePaceCalibration = 1 }));

        writer.Run("PRAGMA query_only = 0");
        Assert.Equal(
            1,
            (await ada.Call<PlayerProfileSettingsDetail>(
                "UpdatePlayerSettings",
                new UpdatePlayerProfileSettingsRequest { NumRunsSincePaceCalibration = 1 })).NumRunsSincePaceCalibration);
        // Ten in both places means that the delayed reward was applied exactly once.
        Assert.Equal((10, 10), ((await reward).Quantity, await ada.Look(player => player.PlayerExp)));
    }
}
