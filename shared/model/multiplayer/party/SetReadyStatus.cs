/*
 * Sets a party member's readiness; false takes it back.
 */
namespace OskelShared.Package.Model.Multiplayer.Party;

public class SetReadyStatus : BaseServerCommand
{
    public bool Ready { get; set; }
}
