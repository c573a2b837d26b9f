/*
 * Holds a server's address and ports and builds its WebSocket URL from them.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>Where a match or party server listens.</summary>
public class MultiplayerServerDetail
{
    public string? Ipv4Address { get; set; }

    [AllowNull]
    public List<MultiplayerServerPortDetail> Ports { get => field ??= []; set; }

    /// <summary>
    /// Uses the first port in the list, so the order of Ports matters. Without ports the URL has no
    /// port suffix.
    /// </summary>
    [JsonIgnore] public string Url => Ports.Count == 0 ? $"ws://{Ipv4Address}" : $"ws://{Ipv4Address}:{Ports[0].Number}";
}
