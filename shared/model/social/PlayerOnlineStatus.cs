/*
 * Tells what a player is doing; NotOnline is zero, so an unset status reads as offline.
 */
namespace OskelShared.Package.Model.Social;

public enum PlayerOnlineStatus
{
    NotOnline = 0,
    Online = 1,
    InParty = 2,
    InMission = 3,
}
