/*
 * Names a port's protocol; the explicit numbers keep numeric values stable when members are
 * reordered.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public enum ProtocolType
{
    TCP = 0,
    UDP = 1,
}
