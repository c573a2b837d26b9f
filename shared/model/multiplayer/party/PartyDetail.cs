using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Multiplayer.Party;

/// <summary>The whole state of a party.</summary>
public class PartyDetail : BaseJsonObject
{
    public string? PartyCode { get; set; }
    public string? MissionAreaId { get; set; }
    public TimeSpan TimeElapsed { get; set; }

    [AllowNull]
    public List<PartyPlayerDetail> Players { get => field ??= []; set; }

    /// <summary>The match, once there is one.</summary>
    public JoinMatchResponse? MatchInfo { get; set; }

    /// <summary>Why no match was found.</summary>
    public PartyMatchmakingErrorDetail? MatchError { get; set; }
}
