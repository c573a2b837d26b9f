/*
 * Names a PanelStackSystem by guid, with loading and caching inherited.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

public class PanelStackSystemAssetReferenece(string guid) : AssetReferenceCached<PanelStackSystem>(guid);
