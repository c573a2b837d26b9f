/*
 * Asks for the leaderboard of one event. The id must be a GUID, must name existing game data, and
 * must belong to an event that has its leaderboard enabled.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.GameEvents;

public class GetGameEventLeaderboardRequest : BaseJsonObject
{
    /// <summary>
    /// A well-formed id of no known event fails the second rule alone, so the caller is told that
    /// the event was not found and not that it lacks a leaderboard.
    /// </summary>
    [MustBeValidGuid(ErrorMessage = "Game event id must be a valid guid.")]
    [GameDataExists(typeof(GameEvent), ErrorCode = PlayFabErrorCode.ContentNotFound, ErrorMessage = "Game event not found.")]
    [ValidationMethod(nameof(ValidateGameEventHasTournamentModeEnabled))]
    public string? GameEventId { get; set; }

    /// <summary>An unknown event passes here; another rule rejects it.</summary>
    public ValidationResult? ValidateGameEventHasTournamentModeEnabled() =>
        SharedGameDataControllerProvider.Instance.Get<GameEvent>(GameEventId) is { EnableTournamentModeWithLeaderboard: false }
            ? new ValidationResult("Cannot fetch leaderboard for game event that does not have leaderboard enabled.")
            : ValidationResult.Success;
}
