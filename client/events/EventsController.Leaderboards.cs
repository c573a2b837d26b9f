using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Events;

// The leaderboards of tournament events. They are not cached.
public partial class EventsController
{
    /// <summary>Null when the leaderboard doesn't list the local player.</summary>
    public static GameEventLeaderboardEntryDetail? FindLocalPlayer(GetGameEventLeaderboardResponse? leaderboard) =>
        leaderboard?.LeaderboardEntries?.Find(entry => entry.TitlePlayerId == PlayerController.Instance.Id);

    /// <summary>Null when the event has no leaderboard or the request fails.</summary>
    public FrameTask<GetGameEventLeaderboardResponse?> GetGameEventLeaderboard(GameEvent gameEvent) =>
        gameEvent.EnableTournamentModeWithLeaderboard ? GetGameEventLeaderboard(gameEvent.Id) : NoLeaderboard(AssetNameOf(gameEvent));

    /// <inheritdoc cref="GetGameEventLeaderboard(GameEvent)"/>
    public FrameTask<GetGameEventLeaderboardResponse?> GetGameEventLeaderboard(GameEventDetail gameEventDetail) =>
        gameEventDetail.Content is { EnableTournamentModeWithLeaderboard: true }
            ? GetGameEventLeaderboard(gameEventDetail.ContentId)
            : NoLeaderboard(gameEventDetail.Name);

    /// <summary>Null when the request fails.</summary>
    public async FrameTask<GetGameEventLeaderboardResponse?> GetGameEventLeaderboard(string eventID)
    {
        try
        {
            return await EventsService.Instance.GetGameEventLeaderboard(eventID);
        }
        catch (RequestErrorException e)
        {
            if (e.ErrorCode is PlayFabErrorCode.InvalidParams or PlayFabErrorCode.LeaderboardVersionNotAvailable)
                log.Error($"Retrieve leaderboard failed {e.ErrorCode}: {e.Message}");
            else
                log.FailedToRenew(e, isKnown: true); // every screen can do without
            return null;
        }
    }

    private static FrameTask<GetGameEventLeaderboardResponse?> NoLeaderboard(string? eventName)
    {
        log.Error($"Cannot find leaderboard for provided event: {eventName} does not have leaderboard enabled.");
        return FrameTask<GetGameEventLeaderboardResponse?>.FromResult(null);
    }
}
