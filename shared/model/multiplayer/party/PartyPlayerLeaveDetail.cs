/*
 * Attendance message for a PartyPlayerDetail who leaves, the counterpart of PartyPlayerJoinDetail.
 */
namespace OskelShared.Package.Model.Multiplayer.Party;

public class PartyPlayerLeaveDetail : BasePlayerAttendanceDetail<PartyPlayerDetail>;
