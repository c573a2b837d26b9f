using System.Globalization;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Reads an input and converts whatever number arrives; nothing is 0.</summary>
internal static class NodePortExtensions
{
    public static float GetInputFloat(this NodePort port) => Convert.ToSingle(port.GetInputValue(), CultureInfo.InvariantCulture);

    /// <summary>Rounds halves to the even neighbour.</summary>
    public static int GetInputInt(this NodePort port) => Convert.ToInt32(port.GetInputValue(), CultureInfo.InvariantCulture);
}
