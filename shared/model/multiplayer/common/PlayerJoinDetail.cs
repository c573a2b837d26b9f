/*
 * Attendance message for a joining PlayerDetail, kept apart from PlayerLeaveDetail by its type.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class PlayerJoinDetail : BasePlayerAttendanceDetail<PlayerDetail>;
