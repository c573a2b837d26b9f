using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>The text sprite of each currency, by its code.</summary>
public class SpriteAssetDict : SerializedDictionary<string, SpriteSheet>;
