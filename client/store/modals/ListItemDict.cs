using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>The template of each kind of row.</summary>
public class ListItemDict : SerializedDictionary<ItemType, PurchaseModalListItem>;
