namespace Trailvex.Engine;

/// <summary>An asset that can't be loaded. The message names file, line and member, one problem a line.</summary>
public sealed class AssetException(string message, Exception? inner = null) : Exception(message, inner);
