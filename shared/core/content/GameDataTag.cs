namespace OskelShared.Package.Core;

/// <summary>A tag on content. Its own tags are its parents.</summary>
public class GameDataTag : GameData;
