namespace Trailvex.Client.Host;

/// <summary>The server has sent its first frame.</summary>
public delegate void WebSocketOpenEventHandler(string connectionId);

public delegate void WebSocketMessageEventHandler(string connectionId, BaseJsonObject message);

/// <summary>A message has arrived that can't be deserialized.</summary>
public delegate void WebSocketMalformedMessageEventHandler(string connectionId, string message);

public delegate void WebSocketErrorEventHandler(string connectionId, Exception ex);

public delegate void WebSocketCloseEventHandler(string connectionId, CloseCode closeCode, string? closeReason);
