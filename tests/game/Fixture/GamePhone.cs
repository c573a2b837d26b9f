using Trailvex.Client;

namespace Trailvex.Game.Tests;

/// <summary>
/// One player's whole game without a window. It speaks in plain values, so that a second copy of the program can play
/// beside the first one.
/// </summary>
public sealed class GamePhone : IDisposable
{
    private readonly TestHost host;
    private readonly HttpBackendTransport transport;
    private readonly TestLine line;
    private JoinMatchResponse? match;

    /// <summary>A new player, on the home screen.</summary>
    public GamePhone(Uri service, string title, DateTimeOffset now)
    {
        var outside = SynchronizationContext.Current;
        transport = new(Task.FromResult(service), TimeSpan.FromSeconds(15));
        PlayFabSettings.TitleId = title;
        PlayFabSettings.Transport = line = new(transport);
        Assets.Store = new(RepositoryContent.Folder);
        host = new() { UtcNow = now, AwaitsService = () => !line.IsQuiet };
        Scenes.LoadAsync(BootScene.Name);
        host.StepUntil(() => host.Texts().Contains("New User"));
        host.Click("New User");
        host.StepUntil(() => ServedGame.IsInWorld);
        host.UtcNow = now;
        Do(() => DownstreamController.Instance.PartyMatchmakingUpdate += update => match = update.Result);
        SynchronizationContext.SetSynchronizationContext(outside);
    }

    public string PlayerId => PlayerController.Instance.Id!;
    public int PartySize => PartyController.Instance.Players.Count;
    public string? Match => match?.MatchId;
    public bool IsRunning => Run.IsRunning;
    public float TeamHealth => Run.TeamHealth.Value;
    public int Coins => PlayerController.Instance.Coins;

    /// <summary>In kilometres an hour.</summary>
    public float Speed { set => host.Phone.Speed = value; }

    /// <summary>What the run has brought, as the player is told at its end.</summary>
    public string[] Rewards => Describe(Run.LastRunDetails?.GameEndDetail?.Rewards);

    private static ActiveRunController Run => ActiveRunController.Instance;

    public static string[] Describe(IEnumerable<RunReward>? rewards) => [.. (rewards ?? []).Select(reward => $"{reward.Id} {reward.TypeName} {reward.Quantity}").Order()];

    public string StartParty()
    {
        host.Run(Begin(() => PartyController.Instance.StartNewParty(null, default)));
        return PartyController.Instance.PartyCode!;
    }

    public void JoinParty(string code)
    {
        var party = host.Run(Begin(() => PartyController.Instance.GetPartyDetails(code)))!;
        host.Run(Begin(() => DownstreamController.Instance.ConnectToMatch(party.PartyServer!, code, default)));
        host.StepUntil(() => PartyController.Instance.PartyCode == code);
    }

    public void SetReady() => host.Run(Begin(() => PartyController.Instance.SetReadyStatus(true)));

    public void EnterMatch()
    {
        host.Run(Begin(PartyController.Instance.LeaveParty));
        host.Run(Begin(() => Run.CreateMatchedRun(match)));
    }

    /// <summary>The connection is lost for longer than the game tries to restore it.</summary>
    public void DropOut() => Do(() => Run.EndRun(RunEndReason.Connection_Error));

    public void Rejoin() => host.Run(Begin(() => MatchmakingController.Instance.RejoinMatchWithMatchId(PlayerCustomDataController.Instance.LastMatchID)));

    /// <summary>What this phone shows of a player of the run; nothing for one who isn't in it.</summary>
    public (string Pace, float Distance, string? Skill) Look(string playerId) => Run.CurrentRun?.Players.GetValueOrDefault(playerId) is { } player
        ? (player.Pace.ToString(), player.RunDistance, player.ActiveSkill?.Name)
        : default;

    /// <summary>Lets a second go by, and the service have its say.</summary>
    public void PlaySecond() => Do(() =>
    {
        var second = Time.Now;
        host.Step(frames: 4);
        line.HearTheService(host, second);
    });

    public void Dispose()
    {
        AuthenticationManagementController.Login = null;
        host.Dispose();
        transport.Dispose();
    }

    /// <summary>Starts something on the game's own thread, wherever the test comes from.</summary>
    private T Begin<T>(Func<T> work)
    {
        T result = default!;
        Do(() => result = work());
        return result;
    }

    private void Do(Action work) => host.StepUntil(() =>
    {
        work();
        return true;
    });
}
