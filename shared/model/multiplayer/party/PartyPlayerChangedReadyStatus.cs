/*
 * Tells which party member, by TitlePlayerId, is now ready or not.
 */
namespace OskelShared.Package.Model.Multiplayer.Party;

public class PartyPlayerChangedReadyStatus : BaseJsonObject
{
    public string? TitlePlayerId { get; set; }
    public bool IsReady { get; set; }
}
