/*
 * Attendance message for a leaving PlayerDetail, the counterpart of PlayerJoinDetail.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class PlayerLeaveDetail : BasePlayerAttendanceDetail<PlayerDetail>;
