/*
 * Binds the introduction panel to the shared controller base without adding behaviour.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

public class TapThroughPanelPVC : KelvadiPVCBehaviour<TapThroughPanelPV>;
