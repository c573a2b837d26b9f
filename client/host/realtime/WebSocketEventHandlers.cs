using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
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
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>The server has sent its first frame.</summary>
public delegate void WebSocketOpenEventHandler(string connectionId);

public delegate void WebSocketMessageEventHandler(string connectionId, BaseJsonObject message);

/// <summary>A text has arrived that is no record of the game.</summary>
public delegate void WebSocketMalformedMessageEventHandler(string connectionId, string message);

public delegate void WebSocketErrorEventHandler(string connectionId, Exception ex);

public delegate void WebSocketCloseEventHandler(string connectionId, CloseCode closeCode, string? closeReason);
