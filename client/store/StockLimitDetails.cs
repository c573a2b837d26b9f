using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>A player's purchases of one item with limited stock.</summary>
/// <param name="amount">The purchases since the stock was last reset.</param>
/// <param name="version">The item's <see cref="BaseItem.StockResetVersion"/> of the last counted purchase.</param>
public class StockLimitDetails(ushort amount, uint version)
{
    public ushort amount = amount;
    public uint version = version;
}
