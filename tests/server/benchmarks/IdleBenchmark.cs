using System.Diagnostics;

namespace Trailvex.Server.Tests;

/// <summary>
/// Two thousand players who wait in parties of their own. Run it in Release with <c>-explicit only -class "*IdleBenchmark" -showLiveOutput</c>.
/// </summary>
public sealed class IdleBenchmark(ITestOutputHelper output)
{
    private const int Players = 2000;

    [Fact(Explicit = true)]
    public async Task Waiting_players()
    {
        var folder = Directory.CreateTempSubdirectory("trailvex-idle-").FullName;
        SharedGameDataControllerProvider.Instance = await ServiceContent.Load(Repository.Content);
        using var service = await ServiceProcess.Start(folder);
        var connections = new List<TestConnection>();
        foreach (var group in Enumerable.Range(0, Players).Chunk(50))
            connections.AddRange(await Task.WhenAll(group.Select(_ => Wait(service.Address))));

        var (cpu, begun) = (service.ProcessorTime, Stopwatch.GetTimestamp());
        var slowest = TimeSpan.Zero;
        while (Stopwatch.GetElapsedTime(begun) < LoadTime.Value)
        {
            await Task.Delay(TimeSpan.FromSeconds(10));
            slowest = new[] { slowest }.Concat(await Task.WhenAll(connections.Select(Check))).Max();
        }
        output.WriteLine($"{Players} sockets for {LoadTime.Value.TotalMinutes} minutes: slowest answer {slowest.TotalMilliseconds:0} ms, "
            + $"{(service.ProcessorTime - cpu) / Stopwatch.GetElapsedTime(begun):0.0} cores, {service.Memory / 1_000_000} MB");
        connections.ForEach(connection => connection.Dispose());
        service.Kill();
        Directory.Delete(folder, recursive: true);
        Assert.InRange(slowest, TimeSpan.Zero, TimeSpan.FromSeconds(1));
    }

    private static async Task<TestConnection> Wait(Uri service)
    {
        var player = await TestPlayer.LogIn(service, TestPlayer.NewDevice());
        var party = await player.Call<PartyDetailsResponse>("StartNewParty", new StartNewPartyRequest());
        return await TestConnection.Open(service, player.Ticket, party.PartyCode!);
    }

    private static async Task<TimeSpan> Check(TestConnection connection)
    {
        var asked = Stopwatch.GetTimestamp();
        await connection.Command<ConnectionCheckResponse>(new ConnectionCheckRequest());
        connection.Forget();
        return Stopwatch.GetElapsedTime(asked);
    }
}
