/*
 * Explains a matchmaking failure by code and message, and whether it is fatal.
 */
namespace OskelShared.Package.Model.Multiplayer.Party;

public class PartyMatchmakingErrorDetail : BaseJsonObject
{
    public bool Fatal { get; set; }
    public PlayFabErrorCode Code { get; set; }
    public string? Message { get; set; }
}
