/*
 * Describes one port of a server; MultiplayerServerDetail puts the first port's Number into its
 * URL.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class MultiplayerServerPortDetail
{
    public string? Name { get; set; }
    public int Number { get; set; }
    public ProtocolType Protocol { get; set; }
}
