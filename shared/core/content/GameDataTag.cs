namespace OskelShared.Package.Core;

/// <summary>A mark on content. Its own tags are its parents.</summary>
public class GameDataTag : GameData;
