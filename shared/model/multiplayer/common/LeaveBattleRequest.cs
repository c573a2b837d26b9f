namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>Tells a match server that the player leaves for good. The answer is the player's final <see cref="BattlePlayerProfileDetails"/>.</summary>
public class LeaveBattleRequest : BaseServerCommand;
