using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Pages that tell a new player what this is all about.</summary>
public class TapThroughPanelPVC : KelvadiPVCBehaviour<TapThroughPanelPV>;
