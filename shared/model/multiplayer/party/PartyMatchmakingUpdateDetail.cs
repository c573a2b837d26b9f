namespace OskelShared.Package.Model.Multiplayer.Party;

/// <summary>Matchmaking has ended, with a match or an error.</summary>
public class PartyMatchmakingUpdateDetail : BaseJsonObject
{
    public JoinMatchResponse? Result { get; set; }
    public PartyMatchmakingErrorDetail? Error { get; set; }
}
