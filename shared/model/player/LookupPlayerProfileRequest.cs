/*
 * Selects a player by id and, through flags, the parts of the profile to return. The flags start
 * as false and the list of additional statistics as null, so a part must be asked for explicitly.
 * The statistic ids must be valid guids of existing definitions.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Player;

/// <summary>Asks for a player's profile, and which parts of it.</summary>
public class LookupPlayerProfileRequest : BaseJsonObject
{
    /// <summary>
    /// MinLength accepts null but rejects an empty string, so leaving the id out passes validation.
    /// </summary>
    [MinLength(1, ErrorMessage = "Invalid TitlePlayerId value.")]
    public string? TitlePlayerId { get; set; }

    public bool IncludeSettings { get; set; }
    public bool IncludeRoleAndLoadout { get; set; }
    public bool IncludeTopGear { get; set; }
    public bool IncludeAssets { get; set; }
    public bool IncludeBasicStatistics { get; set; }

    /// <summary>Ids of statistic definitions.</summary>
    [MustBeValidGuid(ErrorMessage = "One or more statistic definition ids in IncludeAdditionalStatistics were not valid guids.")]
    [GameDataExists(
        typeof(StatisticDefinition),
        ErrorCode = PlayFabErrorCode.ContentNotFound,
        ErrorMessage = "One or more statistic definitions for IncludeAdditionalStatistics were not found.")]
    public List<string>? IncludeAdditionalStatistics { get; set; }
}
