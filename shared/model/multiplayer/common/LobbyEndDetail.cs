namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The lobby is over and the run starts.</summary>
public class LobbyEndDetail : BaseJsonObject;
