/*
 * Names a PanelViewControllerProvider by guid; the base class does the loading.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

public class PanelViewControllerProviderAssetReferenece(string guid) : AssetReferenceCached<PanelViewControllerProvider>(guid);
