/*
 * Attendance message for a PartyPlayerDetail who joins a party.
 */
namespace OskelShared.Package.Model.Multiplayer.Party;

public class PartyPlayerJoinDetail : BasePlayerAttendanceDetail<PartyPlayerDetail>;
