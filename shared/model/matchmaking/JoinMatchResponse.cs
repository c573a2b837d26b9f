using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Matchmaking;

/// <summary>The match that was found and where it is played.</summary>
public class JoinMatchResponse : BaseJsonObject
{
    public string? MatchId { get; set; }
    public ScheduledRunType RunType { get; set; }
    public string? GameModeId { get; set; }
    public string? MissionAreaId { get; set; }
    public string? ContentDefinitionId { get; set; }

    [AllowNull]
    public List<Ticket> Tickets { get => field ??= []; set; }

    public MultiplayerServerDetail? MultiplayerServer { get; set; }

    /// <summary>One of the matched players.</summary>
    public class Ticket
    {
        public string? TitlePlayerId { get; set; }
        public Nickname? Nickname { get; set; }
    }
}
