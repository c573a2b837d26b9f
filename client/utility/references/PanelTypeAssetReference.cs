/*
 * Names a PanelType by guid; ChangeNameHelper takes one for its modal.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

public class PanelTypeAssetReference(string guid) : AssetReferenceCached<PanelType>(guid);
