using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>The subview template of each layout.</summary>
public class SubviewsDict : SerializedDictionary<PurchaseModalType, PurchaseModalSubview>;
