/*
 * Carries what a player asks of matchmaking, with the rules for its fields given as validation
 * attributes. The run type and the nickname must be given, while the party code, the party
 * members, the content definition and the mission area may be null. Each party member brings rules
 * of its own.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Matchmaking;

/// <summary>Asks for a match, alone or for a whole party.</summary>
public class JoinMatchRequest : BaseJsonObject
{
    /// <summary>
    /// Shared by the leader's nickname and those of the members, so both fail with the same text.
    /// </summary>
    private const string InvalidNickname = "Invalid nickname specified.";
    private const string InvalidMember = "Invalid party member id.";
    private const string InvalidContentDefinition = "Invalid content definition id.";
    private const string InvalidMissionArea = "Invalid mission area id.";

    /// <summary>
    /// An enum can't be null, so a forbidden value does the work that Required does elsewhere.
    /// </summary>
    [CanNotBe(ScheduledRunType.UNKNOWN, ErrorMessage = "Invalid run type.")]
    public ScheduledRunType RunType { get; set; }

    [Required(ErrorMessage = InvalidNickname)]
    [ValidateObject]
    public Nickname? Nickname { get; set; }

    public string? PartyCode { get; set; }

    /// <summary>
    /// Without Required, null is accepted and means that nobody is brought along.
    /// </summary>
    [ValidateObject(ErrorMessage = InvalidMember)]
    public List<AdditionalPlayer>? AdditionalPlayers { get; set; }

    [ValidationMethod(nameof(ValidateGameModeIdIfNecessary))]
    public string? GameModeId { get; set; }

    /// <summary>
    /// Null may be sent. A malformed id and an unknown one give the same error code and text.
    /// </summary>
    [MustBeValidGuid(AllowNull = true, ErrorCode = PlayFabErrorCode.ContentNotFound, ErrorMessage = InvalidContentDefinition)]
    [GameDataExists(ErrorCode = PlayFabErrorCode.ContentNotFound, ErrorMessage = InvalidContentDefinition)]
    public string? ContentDefinitionId { get; set; }

    [MustBeValidGuid(AllowNull = true, ErrorCode = PlayFabErrorCode.ContentNotFound, ErrorMessage = InvalidMissionArea)]
    [GameDataExists(ErrorCode = PlayFabErrorCode.ContentNotFound, ErrorMessage = InvalidMissionArea)]
    public string? MissionAreaId { get; set; }

    /// <summary>Accepts every game mode: the mission decides how a match is played.</summary>
    public ValidationResult? ValidateGameModeIdIfNecessary() => ValidationResult.Success;

    /// <summary>A party member whom the leader brings along.</summary>
    public class AdditionalPlayer : BaseJsonObject
    {
        /// <summary>
        /// Length lets null pass, so Required is needed to reject it. Required also rejects an id
        /// of blanks alone, which would fit the length of 1 to 64.
        /// </summary>
        [Required(ErrorMessage = InvalidMember)]
        [Length(1, 64, ErrorMessage = InvalidMember)]
        public string? TitlePlayerId { get; set; }

        [Required(ErrorMessage = InvalidNickname)]
        [ValidateObject]
        public Nickname? Nickname { get; set; }
    }
}
