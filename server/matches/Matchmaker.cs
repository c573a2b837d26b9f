using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Server;

/// <summary>Places players in matches, and finds a player's current match.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A semaphore whose wait handle is never used holds nothing to release.")]
internal sealed class Matchmaker(ServerWorld world)
{
    private readonly ConcurrentDictionary<string, Match> matches = [];
    private readonly ConcurrentDictionary<string, (Match Match, MatchPlayer Player)> latest = [];
    private readonly SemaphoreSlim matchmaking = new(1);

    /// <summary>Finds the caller a place in a match.</summary>
    public async Task<JoinMatchResponse> Join(Caller caller, JoinMatchRequest request)
    {
        if (request.RunType != ScheduledRunType.BATTLE)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid run type.");
        if (request.AdditionalPlayers is { Count: > 0 })
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Others join by themselves, or as a party.");

        var area = await FindArea(caller.TitlePlayerId, request.MissionAreaId);
        var match = await Place(area, request.ContentDefinitionId, [new Entrant(caller.TitlePlayerId, request.Nickname)]);
        return await match.Ask(() => match.Describe(caller.ReachedAt));
    }

    /// <summary>A match that the caller belongs to and can return to.</summary>
    public async Task<JoinMatchResponse> Find(Caller caller, string matchId)
    {
        if (!matches.TryGetValue(matchId, out var match) || match.Phase == MatchPhase.Over)
            throw new Refusal(PlayFabErrorCode.MatchmakingMatchNotFound, "Match not found.");
        return await match.Ask(() => match.FindPlayer(caller.TitlePlayerId) switch
        {
            null => throw new Refusal(PlayFabErrorCode.MatchmakingMemberProfileInvalid, "The player is not in this match."),
            // A returning client goes straight to the battle screen, so it can't return to a lobby.
            { HasEntered: true, Socket: null } when match.Phase == MatchPhase.Lobby =>
                throw new Refusal(PlayFabErrorCode.MatchmakingMatchNotFound, "The run has not begun."),
            _ => match.Describe(caller.ReachedAt),
        });
    }

    /// <summary>Credits what the player has earned in a running match so far. Without one there is nothing to do.</summary>
    public async Task Settle(string titlePlayerId)
    {
        if (latest.TryGetValue(titlePlayerId, out var last))
            await last.Match.Ask(() => last.Match.Settle(last.Player));
    }

    /// <summary>
    /// Withdraws a player who will not return. Otherwise the team would go on earning for that player. The connection may still seem to be open: on a slow
    /// line its end arrives late, or never.
    /// </summary>
    public async Task Abandon(string titlePlayerId, string matchId)
    {
        if (latest.TryGetValue(titlePlayerId, out var last) && last.Match.Id == matchId)
            await last.Match.Ask(() => last.Player is { Account.IsWithdrawn: false } && last.Match.Withdraw(last.Player));
    }

    /// <summary>The stored summary of a match that the player was in, without its rewards; null for any other match.</summary>
    public GetRunRewardsResponse? SummaryOf(string titlePlayerId, string matchId) =>
        world.Database.Read(sql => RunRecords.Find(sql, titlePlayerId, matchId));

    public bool IsRunning(string titlePlayerId) =>
        latest.TryGetValue(titlePlayerId, out var last) && last.Match.Phase != MatchPhase.Over && last.Player.IsPresent;

    /// <summary>Whether the player has a place in a run that has begun. No client can return to a lobby.</summary>
    public bool CanReturn(string titlePlayerId) => latest.TryGetValue(titlePlayerId, out var last)
        && last is { Match.Phase: MatchPhase.Countdown or MatchPhase.Run, Player: { HasEntered: true, Account.IsWithdrawn: false } };

    /// <summary>An area on offer that the player may run in; the first one where none is named.</summary>
    public async Task<MissionArea> FindArea(string titlePlayerId, string? missionAreaId)
    {
        var level = await world.Players.Read(titlePlayerId, player => player.PlayerLevel);
        var area = missionAreaId is null ? world.Missions.FirstFor(level) : world.Content.Get<MissionArea>(missionAreaId);
        return area is not null && world.Missions.IsOpen(area, level)
            ? area
            : throw new Refusal(PlayFabErrorCode.EntityNotAllowed, "This area is not open to the player.");
    }

    /// <summary>Takes players who want to run together into a lobby, or opens one.</summary>
    public async Task<Match> Place(MissionArea area, string? missionId, IReadOnlyList<Entrant> entrants)
    {
        var players = new List<MatchPlayer>();
        try
        {
            foreach (var entrant in entrants)
                players.Add(new MatchPlayer(entrant, await world.Players.Follow(entrant.TitlePlayerId)));
            return await Place(area, missionId, players);
        }
        catch
        {
            players.ForEach(player => player.Dispose());
            throw;
        }
    }

    /// <exception cref="AuthorizationException">There is no such match any more, or the player never belonged to it.</exception>
    public Match Open(Caller caller, string matchId)
    {
        if (matches.TryGetValue(matchId, out var match))
            return match;
        throw SummaryOf(caller.TitlePlayerId, matchId) is null ? new InvalidMatchException() : new MatchClosedException();
    }

    public Task Stop() => Task.WhenAll(matches.Values.Select(match => match.Ask(match.Stop)));

    private static WeightedMissionAreaContentDefinitionEntry ChooseMission(MissionArea area, string? missionId) => missionId is null
        ? area.Missions.WeightedRandomElement(entry => entry.Weight)
        : area.Missions.Find(entry => entry.Mission?.Id == missionId)
            ?? throw new Refusal(PlayFabErrorCode.ContentNotFound, "This mission is not played there.");

    private async Task<Match> Place(MissionArea area, string? missionId, List<MatchPlayer> players)
    {
        await matchmaking.WaitAsync();
        try
        {
            var lobbies = matches.Values.Where(match =>
                match.Phase == MatchPhase.Lobby && match.Area == area && (missionId is null || match.Mission.Id == missionId));
            foreach (var lobby in lobbies)
                if (await TryPlace(lobby, players))
                    return lobby;

            var opened = new Match(world, area, ChooseMission(area, missionId), Remove);
            matches[opened.Id] = opened;
            return await TryPlace(opened, players) ? opened : throw new InvalidOperationException("A new match has no room for its players.");
        }
        finally
        {
            matchmaking.Release();
        }
    }

    private async Task<bool> TryPlace(Match match, List<MatchPlayer> players)
    {
        if (!await match.Ask(() => match.TryReserve(players)))
            return false;
        foreach (var player in players)
        {
            // A player is in one match at a time, or the same kilometres would count in each.
            if (latest.TryGetValue(player.Id, out var earlier) && earlier.Match != match)
                await earlier.Match.Ask(() => earlier.Match.MoveOn(earlier.Player));
            latest[player.Id] = (match, player);
        }
        return true;
    }

    private void Remove(Match match)
    {
        matches.TryRemove(match.Id, out _);
        foreach (var (player, last) in latest)
            if (last.Match == match)
                latest.TryRemove(new(player, last));
        match.Dispose();
    }
}
