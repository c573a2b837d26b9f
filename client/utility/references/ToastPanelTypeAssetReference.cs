namespace Trailvex.Client;

public class ToastPanelTypeAssetReference(string guid) : AssetReferenceCached<ToastPanelType>(guid);
