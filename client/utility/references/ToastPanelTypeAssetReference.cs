/*
 * Fixes the cached asset type to ToastPanelType, separate from PanelTypeAssetReference.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

public class ToastPanelTypeAssetReference(string guid) : AssetReferenceCached<ToastPanelType>(guid);
