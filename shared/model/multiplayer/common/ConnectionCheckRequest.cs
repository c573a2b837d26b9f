namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>Asks whether the server still answers.</summary>
public class ConnectionCheckRequest : BaseServerCommand;
