namespace Trailvex.Server.Tests;

public sealed class DurabilityTests
{
    /// <summary>Each client counts up; the service dies in the middle of it.</summary>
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
                for (var number = 1; ; number++)
                {
                    await client.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = new() { ["number"] = number.ToString() } });
                    acknowledged[i] = number;
                }
            })).ToArray();
            while (acknowledged.Sum() < 200)
                await Task.Yield();
            victim.Kill();
            await Task.WhenAll(writing).ContinueWith(_ => { });
        }

        using var service = await ServiceProcess.Start(folder);
        for (var i = 0; i < devices.Length; i++)
        {
            var client = await TestPlayer.LogIn(service.Address, devices[i]);
            var data = (await client.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest())).Result!.Data!;
            Assert.InRange(int.Parse(data.GetValueOrDefault("number")?.Value ?? "0"), acknowledged[i], acknowledged[i] + 1);
        }
        service.Kill();
        Directory.Delete(folder, recursive: true);
    }
}
